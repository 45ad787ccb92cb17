import { envText } from '@corvane/constants/environment';
import { CALL_TO_ACTION_BOTTOM_SPACING } from '@kit/Content';
import { Colors } from '@kit/tokens/Colors';

const fonts = { 400: 'Inter-Regular', 600: 'Inter-SemiBold', 700: 'Inter-Bold' };
const family = 'font-family: Inter, Arial, Helvetica Neue, Helvetica, sans-serif, Roboto;';

const fontFace = ([weight, file]: [string, string]) => {
  const address = `${envText('REACT_APP_TAVO_URL')}/static/${file}`;
  return `@font-face { font-family: Inter; font-style: normal; font-display: block; font-weight: ${weight};
  src: local("Inter"), url("${address}.woff2") format("woff2"), url("${address}.woff") format("woff"); }`;
};

/** How an article looks within the app. */
export const styles = () => `
${Object.entries(fonts).map(fontFace).join('\n')}
html, body { margin: 0; }
body { display: flow-root; padding-bottom: ${CALL_TO_ACTION_BOTTOM_SPACING}px; overflow-wrap: break-word;
  background: ${Colors.get('backgroundLight')}; color: ${Colors.get('subtitleText')}; ${family} font-size: 0.875rem; line-height: 1.4; }
h1, h2, h3, h4, h5, h6 { margin: 32px 0 16px; ${family} font-style: normal; font-weight: normal; line-height: 1.2; color: ${Colors.get('text')}; }
h1 { font-size: 3rem; line-height: 1.3; }
h2, h3 { font-size: 1rem; line-height: 1.3; font-weight: 600; }
p { ${family} font-size: 0.875rem; line-height: 1.4; color: ${Colors.get('subtitleText')}; }
a { font-weight: bold; color: ${Colors.get('textLink')}; text-decoration: none; }
img { width: 100%; margin: 40px 0; }
iframe, video { max-width: 100%; }
br { display: none; }
`;
