/**
 * Maps the path of each matching module to its eagerly loaded exports.
 */
export default import.meta.glob<Record<string, unknown>>("./*/Skill*_Obj.ts", { eager: true });
