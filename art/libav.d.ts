/** The package's own types, which its `exports` hide. */
declare module '@libav.js/variant-obsolete' {
  import LibAV = require('../node_modules/@libav.js/variant-obsolete/dist/libav.types');
  export default LibAV;
}
