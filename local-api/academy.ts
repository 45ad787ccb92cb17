// The Learn center's articles for development.

const categories = ['Basics', 'Safety', 'Saving'].map((name, index) => ({ id: index + 1, name }));
const tags = {
  beginner: { label: 'Beginner', value: 'beginner' },
  vault: { label: 'Vault', value: 'vault' },
  plans: { label: 'Savings plans', value: 'savings-plans' },
};

const article = (
  id: number,
  locale: string,
  category: number,
  title: string,
  description: string,
  tag: keyof typeof tags,
  more: object = {},
) => ({
  id,
  slug: `${locale}-${id}`,
  locale,
  title,
  description,
  tags: JSON.stringify([tags[tag]]),
  app_category: categories[category],
  featured_image: { url: `/pictures/${id}.svg` },
  shown_in_app_logged_in: true,
  shown_in_app_logged_out: id % 2 === 0,
  ...more,
});

const sendLink = { cta_button_label: 'Send crypto', deep_link: 'corvane://send-crypto' };

export const posts = [
  article(1, 'en', 0, 'What is bitcoin?', 'Money without a bank in between, in five minutes.', 'beginner'),
  article(2, 'en', 0, 'Why prices move', 'Who sets them, and why they never rest.', 'beginner'),
  article(3, 'en', 1, 'Your vault, your keys', 'What a paper backup is for and where to keep it.', 'vault', sendLink),
  article(4, 'en', 1, 'How fraudsters work', 'Five signs that a friendly message is none.', 'vault'),
  article(5, 'en', 2, 'Small amounts, often', 'How a savings plan takes the guessing out.', 'plans'),
  article(6, 'de', 0, 'Was ist Bitcoin?', 'Geld ohne Bank dazwischen, in fünf Minuten erklärt.', 'beginner'),
  article(
    7,
    'de',
    1,
    'Ihr Tresor, Ihre Schlüssel',
    'Wozu die Sicherung auf Papier da ist und wohin sie gehört.',
    'vault',
  ),
  article(8, 'de', 2, 'Kleine Beträge, regelmäßig', 'Wie ein Sparplan das Raten überflüssig macht.', 'plans'),
];

export const page = (id: string) => {
  const post = posts.find((candidate) => String(candidate.id) === id);
  return (
    post &&
    `<h2>${post.title}</h2><p>${post.description}</p><p>${'Take your time, begin small, and write down what you decide. '.repeat(6)}</p><p><a href="https://corvane.example">More on our site</a></p>`
  );
};

/** A calm landscape in the brand's colours, another for each article. */
export const picture = (id: string) => {
  const shift = (Number(id) * 37) % 120;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 140" preserveAspectRatio="xMidYMid slice"><rect width="360" height="140" fill="#E8F9CF"/><circle cx="${80 + shift * 1.6}" cy="52" r="26" fill="#FC9271"/><path d="M0 ${90 + (shift % 20)}c90-40 150 20 360-20v80H0z" fill="#96A696"/><path d="M0 118c120-30 220 20 360-10v40H0z" fill="#2A3D27"/></svg>`;
};
