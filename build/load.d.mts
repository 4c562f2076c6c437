import type { InputOptions, OutputOptions, Plugin } from 'rolldown';

export const withoutPage: Plugin;
export function bundle(options: InputOptions & { output?: OutputOptions }): Promise<string>;
export function load<Module>(file: string): Promise<Module>;
export function printError(reason: Error): void;
