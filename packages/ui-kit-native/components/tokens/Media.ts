export const media = { xs: 0, sm: 600, md: 960, lg: 1280, xl: 1920 };
export const mediaDevices = {
  smallPhone: 320,
  phone: 480,
  tablet: 700,
  desktop: 1023,
  largeDesktop: 1200,
  giantDesktop: 1800,
};
export const allMedia = { ...media, ...mediaDevices };

type Breakpoint = number | keyof typeof allMedia;
const pixels = (breakpoint: Breakpoint) => (typeof breakpoint === 'number' ? breakpoint : allMedia[breakpoint]);

export const Media = {
  ...allMedia,
  down: (breakpoint: Breakpoint) => `@media (max-width: ${pixels(breakpoint)}px)`,
  up: (breakpoint: Breakpoint) => `@media (min-width: ${pixels(breakpoint)}px)`,
  between: (from: Breakpoint, to: Breakpoint) =>
    `@media (min-width: ${pixels(from)}px) and (max-width: ${pixels(to)}px)`,
};
