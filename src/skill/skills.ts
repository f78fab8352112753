/**
 * Eagerly loads the skill modules one folder below, leaving out the `_Obj` ones.
 */
export default import.meta.glob<Record<string, unknown>>(["./*/Skill*_*.ts", "!./*/*_Obj.ts"], { eager: true });
