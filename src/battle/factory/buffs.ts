/**
 * Collects the buff classes; `eager` loads them along with this module.
 */
export default import.meta.glob<Record<string, unknown>>("../../skill/buff/members/*uff*_*.ts", { eager: true });
