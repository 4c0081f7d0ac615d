const filenames = require('@expo/metro-config/build/serializer/computeChunkFilenames');

/**
 * In the browser, screens come as files of their own when they are first opened. What two of them share
 * Expo puts into one common file, which every start fetches: with each tool that would grow. Here each
 * late file gets its own copy; the bundle's runtime takes the first copy that comes.
 *
 * Expo has no setting for this, so it is done at the moment when the files get their names.
 */
const { precomputeChunkFilenames } = filenames;
if (!precomputeChunkFilenames) {
  throw new Error(
    'Expo names its files elsewhere now: scripts/lateCode.js has to follow it there.',
  );
}

filenames.precomputeChunkFilenames = (build) => {
  const common = [...build.chunks].find(({ name }) => name === '/__common.js');
  if (common) shareOut(common, build);
  return precomputeChunkFilenames(build);
};

function shareOut(common, { chunks, chunksByPath }) {
  restoreFiles(common, chunks, chunksByPath);
  for (const chunk of chunks) {
    chunk.requiredChunks.delete(common);
    if (!chunk.isAsync || chunk.sealed) continue;
    for (const module of neededBy(chunk.entries, common.graph)) {
      if (common.deps.has(module)) chunk.deps.add(module);
    }
  }
  chunks.delete(common);
}

/** A module that is opened late, and that another late file has too, has lost its own file. */
function restoreFiles(common, chunks, chunksByPath) {
  const { graph, options } = common;
  for (const { dependencies } of graph.dependencies.values()) {
    for (const { absolutePath, data } of dependencies.values()) {
      if (!data.data.asyncType || chunksByPath.get(absolutePath) !== common) continue;
      const entries = new Set([graph.dependencies.get(absolutePath)]);
      const file = new common.constructor(absolutePath, entries, graph, options, true);
      chunks.add(file);
      chunksByPath.set(absolutePath, file);
    }
  }
}

/** These modules and all that they import, directly or through others. */
function neededBy(modules, { dependencies }) {
  const needed = new Set(modules);
  // A set goes on to what is added on the way.
  for (const module of needed) {
    for (const { absolutePath, data } of module.dependencies.values()) {
      const next = dependencies.get(absolutePath);
      if (next && !data.data.asyncType) needed.add(next);
    }
  }
  return needed;
}
