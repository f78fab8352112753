import { stepAll } from "../../core/stepAll";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { single } from "../../engine/single";
import { ConstRole, type RoleStatus } from "../ConstRole";
import type { BaseRole } from "../role/BaseRole";
import { BattleHeroVO } from "../vo/BattleHeroVO";

/** Every unit of the running battle. */
export class CampManager {
    static get instance(): CampManager {
        return single(CampManager);
    }

    readonly list: BaseRole[] = [];
    private readonly camps: readonly [BaseRole[], BaseRole[]] = [[], []];
    /** The lists of each camp are rebuilt when they are next asked for. */
    private stale = false;

    initilize(): void {
        this.list.length = 0;
        this.stale = true;
    }

    add(role: BaseRole): void {
        ArrayUtils.addItem(role, this.list);
        this.stale = true;
    }

    /** The units of one camp in the order of `list`, only to be read. */
    getList(camp: number): readonly BaseRole[] {
        if (this.stale) this.regroup();
        return this.camps[camp];
    }

    /** A unit went over to the other side. */
    handleTurn(): void {
        this.stale = true;
    }

    /** Units added during the loop are stepped from the next frame on. */
    update(): void {
        stepAll(this.list, this.bury);
    }

    private readonly bury = (role: BaseRole): void => {
        this.stale = true;
        role.destroy();
    };

    changeStatus(status: RoleStatus, camp: number): void {
        for (const role of this.list) if (role.camp === camp) role.changeStatus(status, true);
    }

    /** Whoever targets this unit loses the target. */
    removeHatred(target: BaseRole): void {
        for (const role of this.list) {
            if (role.curTarget !== target) continue;
            role.curTarget = null;
            role.changeStatus(ConstRole.AI_STAND, true);
        }
    }

    isCampDead(camp: number): boolean {
        for (const role of this.getList(camp)) if (!role.isDead) return false;
        return true;
    }

    get allEnemyDead(): boolean {
        return this.isCampDead(ConstRole.CAMP_ENEMY);
    }

    getNum(camp: number): number {
        let count = 0;
        for (const role of this.getList(camp)) if (!role.isDead) count++;
        return count;
    }

    get friendHero(): BaseRole[] {
        return this.getList(ConstRole.CAMP_FRIEND).filter(role => !role.isDead && role.vo instanceof BattleHeroVO);
    }

    isAllDead(roles: readonly BaseRole[]): boolean {
        return roles.every(role => role.isDead);
    }

    clean(): void {
        for (const role of this.list) role.destroy();
        this.list.length = 0;
        this.regroup();
    }

    private regroup(): void {
        this.stale = false;
        for (const camp of this.camps) camp.length = 0;
        for (const role of this.list) this.camps[role.camp]?.push(role);
    }
}
