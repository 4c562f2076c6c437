/** `import.meta.glob` finds modules by folder. Vitest has it built in; our bundles get it from `importGlobPlugin`. */
interface ImportMeta {
  glob<Module = unknown>(patterns: string | string[], options: { eager: true }): Record<string, Module>;
}
