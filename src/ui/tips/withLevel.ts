/** A name with the level that it has reached, if any. */
export const withLevel = (name: string, level: number): string => (level > 0 ? `${name}+${level}` : name);
