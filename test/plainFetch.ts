const kept = globalThis as { plainFetch?: typeof fetch };
kept.plainFetch ??= globalThis.fetch;

/** The fetch of Node.js itself: test files share one process, and each may leave its own stand-in behind. */
export const plainFetch = kept.plainFetch;
