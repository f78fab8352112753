const kept = globalThis as { plainFetch?: typeof fetch };
kept.plainFetch ??= globalThis.fetch;

/** The original `fetch` of Node.js: test files share a process, and each may leave its mock behind. */
export const plainFetch = kept.plainFetch;
