const filenames = require('@expo/metro-config/build/serializer/computeChunkFilenames');

/**
 * In the browser, screens come as files of their own when they are first opened. What two of them share
 * Expo puts into one common file, which every start fetches: with each tool that would grow. Here each
 * screen's file gets a copy of what only a few need; the bundle's runtime takes the first copy that comes.
 *
 * Expo has no setting for this, so it is done at the moment when the files get their names.
 */
const FEW = 6;

const { precomputeChunkFilenames } = filenames;

filenames.precomputeChunkFilenames = (build) => {
  copyWhatFewShare([...build.chunks]);
  return precomputeChunkFilenames(build);
};

function copyWhatFewShare(chunks) {
  const common = chunks.find(({ name }) => name === '/__common.js');
  if (!common) return;
  const late = chunks.filter(({ isAsync, sealed }) => isAsync && !sealed);
  const opened = new Set(late.flatMap(({ entries }) => [...entries]));
  const users = usersOf(common.deps, late);
  for (const [module, few] of users) {
    // One that is itself loaded late is looked for in the common file.
    if (few.length === 0 || few.length > FEW || opened.has(module)) continue;
    common.deps.delete(module);
    for (const chunk of few) chunk.deps.add(module);
  }
}

/** The files that need each of the common modules, directly or through others. */
function usersOf(common, late) {
  const users = new Map([...common].map((module) => [module, []]));
  for (const chunk of late) {
    const needed = new Set([...chunk.entries, ...chunk.deps]);
    // A set goes on to what is added on the way.
    for (const module of needed) {
      users.get(module)?.push(chunk);
      for (const { absolutePath, data } of module.dependencies.values()) {
        const next = chunk.graph.dependencies.get(absolutePath);
        if (users.has(next) && !data.data.asyncType) needed.add(next);
      }
    }
  }
  return users;
}
