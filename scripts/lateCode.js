const filenames = require('@expo/metro-config/build/serializer/computeChunkFilenames');

/**
 * In the browser, screens come as files of their own when they are first opened. What two of them share
 * Expo puts into one common file, which every start fetches: with each tool that would grow. Here each
 * late file gets its own copy; the bundle's runtime takes the first copy that comes.
 *
 * Expo has no setting for this, so it is done at the moment when the files get their names.
 */
const { precomputeChunkFilenames } = filenames;

filenames.precomputeChunkFilenames = (build) => {
  copyWhatIsShared(build.chunks);
  return precomputeChunkFilenames(build);
};

function copyWhatIsShared(chunks) {
  const common = [...chunks].find(({ name }) => name === '/__common.js');
  if (!common) return;
  const { dependencies } = common.graph;
  const shared = common.deps;
  const sharedBy = (modules) =>
    [...neededBy(modules, dependencies)].filter((each) => shared.has(each));

  // A module that is opened late, and that another late file has too, lost its own file to the common one.
  common.deps = new Set(sharedBy(openedLate(dependencies).filter((module) => shared.has(module))));
  for (const chunk of chunks) {
    if (!chunk.isAsync || chunk.sealed) continue;
    for (const module of sharedBy(chunk.entries)) {
      if (!common.deps.has(module)) chunk.deps.add(module);
    }
  }
  if (common.deps.size > 0) return;
  chunks.delete(common);
  for (const { requiredChunks } of chunks) requiredChunks.delete(common);
}

/** These modules and all that they import, directly or through others. */
function neededBy(modules, graph) {
  const needed = new Set(modules);
  // A set goes on to what is added on the way.
  for (const module of needed) {
    for (const { absolutePath, data } of module.dependencies.values()) {
      if (graph.has(absolutePath) && !data.data.asyncType) needed.add(graph.get(absolutePath));
    }
  }
  return needed;
}

function openedLate(graph) {
  return [...graph.values()]
    .flatMap(({ dependencies }) => [...dependencies.values()])
    .filter(({ data }) => data.data.asyncType)
    .map(({ absolutePath }) => graph.get(absolutePath));
}
