// A Babel plugin for Jest, which can't run `import()`: the module is required, and handed over as Metro would.
module.exports = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      if (path.node.callee.type !== 'Import') return;
      path.replaceWith(template.expression.ast`
        Promise.resolve(${path.node.arguments[0]})
          .then(source => require(source))
          .then(loaded => (loaded.__esModule ? loaded : { ...loaded, default: loaded }))
      `);
    },
  },
});
