import type { InputOptions, OutputOptions } from 'rolldown';

export function bundle(options: InputOptions & { output?: OutputOptions }): Promise<string>;
export function load<Module>(file: string): Promise<Module>;
