import { ConfigGame } from "../../config/ConfigGame";
import type { HeroInforVO } from "../../config/hero/HeroInforVO";
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import { Lang } from "../../config/Lang";
import { snum } from "../../core/snum";
import { EscortProxy } from "../town/EscortProxy";
import { TownProxy } from "../town/TownProxy";
import { WantedProxy } from "../town/WantedProxy";
import { HeroProxy } from "./HeroProxy";

/** A hero who serves the town instead of fighting. */
export class VassalVO {
    readonly roleInfo: RoleInforVO;
    readonly heroInfo: HeroInforVO;
    readonly star = new snum();
    readonly loyal: snum;

    constructor(id: number) {
        this.roleInfo = ConfigGame.instance.getRoleInfo(id)!;
        this.heroInfo = HeroProxy.instance.getInfo(id)!;
        this.loyal = new snum(this.heroInfo.getAtt(14));
    }

    get policy(): number {
        return this.heroInfo.getAtt(13);
    }

    /** 0 free, 1 in an escort, 2 governor of a town, 3 on a wanted task. */
    get status(): number {
        const { id } = this.roleInfo;
        if (EscortProxy.instance.hasHero(id)) return 1;
        if (TownProxy.instance.isHeroTown(id)) return 2;
        return WantedProxy.instance.hasHero(id) ? 3 : 0;
    }

    get statusTip(): string {
        const { status } = this;
        if (status === 2) return Lang.load(765, null, TownProxy.instance.isHeroTown(this.roleInfo.id)!.name);
        return Lang.load([762, 405, 765, 769][status]);
    }

    get isBusy(): boolean {
        return this.status > 0;
    }
}
