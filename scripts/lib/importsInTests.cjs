// Metro loads `import('…')` itself, and Jest can't: with this mark Babel's CommonJS plugin writes it as a `require`.
module.exports = () => ({
  pre: (file) => file.set('@babel/plugin-proposal-dynamic-import', true),
});
