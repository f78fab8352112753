import { BattleManager } from "../../battle/BattleManager";
import { GatherManager } from "../../battle/gather/GatherManager";
import type { FubenInforVO } from "../../config/campaign/FubenInforVO";
import { single } from "../../engine/single";
import { VipProxy } from "../../model/pay/VipProxy";

const WOOD = 1;
const MINE = 2;

/** For those who have the privilege: gathers what the next hero on a stand costs, wood first. */
export class AutoGather_FJZ_Manager {
    static get instance(): AutoGather_FJZ_Manager {
        return single(AutoGather_FJZ_Manager);
    }

    private info: FubenInforVO | null = null;

    initilize(info: FubenInforVO): void {
        this.info = info;
        if (VipProxy.instance.isGatherAuto) GatherManager.instance.autoChoose(WOOD);
    }

    update(): void {
        if (!this.info || BattleManager.isEnd || !VipProxy.instance.isGatherAuto) return;
        const manager = GatherManager.instance;
        const type = manager.cur?.baseInfo.type;
        if (!type) manager.autoChoose(WOOD);
        else if (manager.wood.v < this.info.getArg(1)) {
            if (type === MINE) manager.autoChoose(WOOD);
        } else if (manager.mine.v < this.info.getArg(2) && type === WOOD) manager.autoChoose(MINE);
    }

    clean(): void {
        this.info = null;
    }
}
