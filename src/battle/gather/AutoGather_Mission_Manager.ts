/*
 * Steers the player's gathering towards the material that the troop in training still needs. It
 * holds only that troop; stocks and the current point are read from GatherManager on each update.
 */
import type { ArmyInforVO } from "../../config/hero/ArmyInforVO";
import { Material } from "../../config/ids/Material";
import { single } from "../../engine/single";
import { VipProxy } from "../../model/pay/VipProxy";
import { GatherManager } from "./GatherManager";

/** For those who have the privilege: gathers what the troop in training lacks. */
export class AutoGather_Mission_Manager {
    static get instance(): AutoGather_Mission_Manager {
        return single(AutoGather_Mission_Manager);
    }

    /** The troop in training. */
    curArmy: ArmyInforVO | null = null;

    initilize(): void {
        // Finds nothing until GatherManager has its points, so they must be laid out first.
        if (VipProxy.instance.isGatherAuto) GatherManager.instance.autoChoose(Material.WOOD);
    }

    update(): void {
        if (!this.curArmy || !VipProxy.instance.isGatherAuto) return;
        const manager = GatherManager.instance;
        if (!manager.cur) manager.autoChoose(Material.WOOD);
        const type = manager.cur?.baseInfo.type;
        // Wood comes first, and ore is considered only once there is enough wood. With both
        // covered, the current point stays. The test of `type` keeps a point of the right kind
        // that the player chose, even if a quicker one exists.
        if (manager.wood.v < this.curArmy.needWood) {
            if (type !== Material.WOOD) manager.autoChoose(Material.WOOD);
        } else if (manager.mine.v < this.curArmy.needMine && type !== Material.ORE) manager.autoChoose(Material.ORE);
    }

    clean(): void {
        this.curArmy = null;
    }
}
