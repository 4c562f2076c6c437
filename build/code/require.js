// Starts the bundles in a page, a mini-game or a native shell: each file defines its modules here, and a
// module runs once, when it is first required, however often its file is loaded.
(host => {
  const makers = {};
  const modules = {};
  const require = name => {
    let module = modules[name];
    if (!module) {
      module = modules[name] = { exports: {} };
      try {
        makers[name](require, module, module.exports);
      } catch (reason) {
        // A part may have been missing: it will run when its file is loaded again.
        delete modules[name];
        throw reason;
      }
    }
    return module.exports;
  };
  // Not `define`: mini-game hosts have one of their own.
  host.quillmoor = {
    define(name, make) {
      makers[name] ??= make;
    },
    run: require,
  };
})(globalThis);
