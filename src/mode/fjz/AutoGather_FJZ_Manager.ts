/*
 * Steers the gathering between wood and ore until both cover the cost of a stand. initilize stores
 * the cost and starts with wood, update switches when needed, and clean drops the cost, after
 * which update does nothing.
 */
import { BattleManager } from "../../battle/BattleManager";
import { GatherManager } from "../../battle/gather/GatherManager";
import { Material } from "../../config/ids/Material";
import { single } from "../../engine/single";
import type { FJZ_FubenVO, Materials } from "../../model/fuben/FJZ_FubenVO";
import { VipProxy } from "../../model/pay/VipProxy";

/** For those who have the privilege: gathers what the next hero on a stand costs, wood first. */
export class AutoGather_FJZ_Manager {
    static get instance(): AutoGather_FJZ_Manager {
        return single(AutoGather_FJZ_Manager);
    }

    private cost: Materials | null = null;

    initilize({ standCost }: FJZ_FubenVO): void {
        this.cost = standCost;
        if (VipProxy.instance.isGatherAuto) GatherManager.instance.autoChoose(Material.WOOD);
    }

    update(): void {
        if (!this.cost || BattleManager.isEnd || !VipProxy.instance.isGatherAuto) return;
        const manager = GatherManager.instance;
        const type = manager.cur?.baseInfo.type;
        // With a cost of 50 wood and 30 ore, a stock of 40 wood moves an ore gatherer to wood. At
        // 50 wood and 20 ore a wood gatherer moves to ore; at 50 and 30 nothing changes.
        if (!type) manager.autoChoose(Material.WOOD);
        else if (manager.wood.v < this.cost.wood) {
            if (type === Material.ORE) manager.autoChoose(Material.WOOD);
        } else if (manager.mine.v < this.cost.mine && type === Material.WOOD) manager.autoChoose(Material.ORE);
    }

    clean(): void {
        this.cost = null;
    }
}
