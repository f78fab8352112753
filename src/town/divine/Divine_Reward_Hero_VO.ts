import { ConfigGame } from "../../config/ConfigGame";
import type { HeroInforVO } from "../../config/hero/HeroInforVO";
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import { HeroProxy } from "../../model/hero/HeroProxy";

/** A hero who answered the draw; one whom the lord had already leaves tokens. */
export class Divine_Reward_Hero_VO {
    readonly heroInfo: HeroInforVO;

    constructor(
        heroID: number,
        readonly star: number,
        readonly token: boolean,
        readonly lucky: boolean,
    ) {
        this.heroInfo = HeroProxy.instance.getInfo(heroID)!;
    }

    get roleInfo(): RoleInforVO {
        return ConfigGame.instance.getRoleInfo(this.heroInfo.id)!;
    }
}
