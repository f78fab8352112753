import { BattleManager } from "../../battle/BattleManager";
import { GatherManager } from "../../battle/gather/GatherManager";
import type { FubenInforVO } from "../../config/campaign/FubenInforVO";
import { Material } from "../../config/ids/Material";
import { single } from "../../engine/single";
import { VipProxy } from "../../model/pay/VipProxy";

/** For those who have the privilege: gathers what the next hero on a stand costs, wood first. */
export class AutoGather_FJZ_Manager {
    static get instance(): AutoGather_FJZ_Manager {
        return single(AutoGather_FJZ_Manager);
    }

    private info: FubenInforVO | null = null;

    initilize(info: FubenInforVO): void {
        this.info = info;
        if (VipProxy.instance.isGatherAuto) GatherManager.instance.autoChoose(Material.WOOD);
    }

    update(): void {
        if (!this.info || BattleManager.isEnd || !VipProxy.instance.isGatherAuto) return;
        const manager = GatherManager.instance;
        const type = manager.cur?.baseInfo.type;
        if (!type) manager.autoChoose(Material.WOOD);
        else if (manager.wood.v < this.info.getArg(1)) {
            if (type === Material.ORE) manager.autoChoose(Material.WOOD);
        } else if (manager.mine.v < this.info.getArg(2) && type === Material.WOOD) manager.autoChoose(Material.ORE);
    }

    clean(): void {
        this.info = null;
    }
}
