/*
 * Keeps a set of units, so adding one twice has no further effect; after clean they can be hit
 * again.
 */
import type { BaseRole } from "../battle/role/BaseRole";

/** Remembers the units that were hit already. */
export class TargetHolder {
    private readonly units = new Set<BaseRole>();

    add(unit: BaseRole): void {
        this.units.add(unit);
    }

    isExist(unit: BaseRole): boolean {
        return this.units.has(unit);
    }

    clean(): void {
        this.units.clear();
    }

    destroy(): void {
        this.clean();
    }
}
