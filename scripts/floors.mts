import { readdirSync, readFileSync } from 'node:fs';
import { join, posix, sep } from 'node:path';
import ts from 'typescript';

/**
 * Refuses imports that run up through the house, types included, and a module whose twin for another
 * platform exports something else: the compiler reads only one of the two.
 *
 *     npx tsx scripts/floors.mts
 */

/** From the roof to the ground: each floor stands on those below it. */
const FLOORS = ['shell', 'lore', 'daily', 'core', 'ui', 'platform', 'base'];

/** Models are what a subsystem knows, apart from what it shows and what its users do. */
const isModel = (file: string) =>
  /^(lore|daily)\//.test(file) && !/\/(screens|actions)\/|\.test\.|testBirth/.test(file);

const RULES: readonly [from: (file: string) => boolean, to: RegExp, why: string][] = [
  [isModel, /\/(screens|actions)\//, 'models know no screen and no action'],
  [
    isModel,
    /^core\/(?!settings|festivalAlerts|fastDays)/,
    'models know only the settings of core/',
  ],
  [
    (file) => file.startsWith('daily/calendar/'),
    /^daily\/(?!calendar\/)/,
    'the calendar knows nothing of the user’s own days',
  ],
];

const source = join(import.meta.dirname, '../src');
const files = readdirSync(source, { recursive: true, encoding: 'utf8' })
  .filter((file) => /\.tsx?$/.test(file))
  .map((file) => file.replaceAll(sep, '/'));
const imports = files.flatMap(importsOf);
const faults = [
  ...imports.flatMap(([file, target]) => faultsOf(file, target)),
  ...circles(),
  ...unlikeTwins(),
];
for (const fault of faults) console.error(fault);
process.exit(faults.length > 0 ? 1 : 0);

/** What a file imports from `src/`, each as a path from there. */
function importsOf(file: string): [file: string, target: string][] {
  const { importedFiles } = ts.preProcessFile(readFileSync(join(source, file), 'utf8'));
  return importedFiles.flatMap(({ fileName: name }) => {
    if (name.startsWith('@/')) return [[file, name.slice(2)]];
    const target = posix.join(posix.dirname(file), name);
    return name.startsWith('.') && !target.startsWith('..') ? [[file, target]] : [];
  });
}

function faultsOf(file: string, target: string): string[] {
  const [from, to] = [file, target].map((path) => FLOORS.indexOf(path.split('/')[0] ?? ''));
  const broken = RULES.filter(([applies, refused]) => applies(file) && refused.test(target));
  const reasons = broken.map(([, , why]) => why);
  if ((to ?? 0) < (from ?? 0)) reasons.push('imports run down only');
  return reasons.map((why) => `src/${file} imports ${target}: ${why}`);
}

/** Two subsystems whose models know each other are one, or share something that belongs below. */
function circles(): string[] {
  const subsystem = (path: string) => path.split('/').slice(0, 2).join('/');
  const known = new Map<string, string>();
  for (const [file, target] of imports) {
    const [from, to] = [subsystem(file), subsystem(target)];
    if (isModel(file) && isModel(target) && from !== to) known.set(`${from} ${to}`, file);
  }
  return [...known].flatMap(([pair, file]) => {
    const back = known.get(pair.split(' ').reverse().join(' '));
    return back && back < file ? [`src/${back} and src/${file} know each other’s subsystem`] : [];
  });
}

/** Whoever imports a module is checked against `x.ts`, and may get `x.web.ts` or `x.android.ts`. */
function unlikeTwins(): string[] {
  const twins = files.flatMap((twin) => {
    const [, name] = /(.+)\.(?:web|native|android|ios)\.tsx?$/.exec(twin) ?? [];
    const module = name && files.find((file) => file.startsWith(`${name}.ts`));
    return module ? [[module, twin] as const] : [];
  });
  const root = join(source, '..');
  const { config } = ts.readConfigFile(join(root, 'tsconfig.json'), ts.sys.readFile);
  const { options } = ts.parseJsonConfigFileContent(config, ts.sys, root);
  const paths = twins.flat().map((file) => join(source, file));
  const program = ts.createProgram(paths, options);
  const checker = program.getTypeChecker();

  /** What a module exports, without its types. */
  const valuesOf = (file: string): Map<string, ts.Type> => {
    const text = program.getSourceFile(join(source, file));
    const module = text && checker.getSymbolAtLocation(text);
    const values = module ? checker.getTypeOfSymbol(module).getProperties() : [];
    return new Map(values.map((value) => [value.name, checker.getTypeOfSymbol(value)]));
  };
  return twins.flatMap(([module, twin]) => {
    const [there, here] = [valuesOf(module), valuesOf(twin)];
    return [...new Set([...there.keys(), ...here.keys()])].flatMap((name) => {
      const [wanted, given] = [there.get(name), here.get(name)];
      if (!wanted || !given) return `src/${given ? module : twin} lacks its twin’s ${name}`;
      // React also draws a function where it expects a class.
      const isClass = wanted.getConstructSignatures().length > 0;
      const fits = isClass || checker.isTypeAssignableTo(given, wanted);
      return fits ? [] : `src/${twin} exports another kind of ${name} than its twin`;
    });
  });
}
