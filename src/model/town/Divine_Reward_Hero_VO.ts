/*
 * Describes one drawn hero for display. The token flag is set only when the player's own copy has
 * at least as many stars; a better draw raises the stars instead.
 */
import type { HeroInforVO } from "../../config/hero/HeroInforVO";
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import type { Hero } from "../../config/ids/Hero";
import { row } from "../../config/row";

/** A drawn hero; one that the player already had gives tokens. */
export class Divine_Reward_Hero_VO {
    readonly heroInfo: HeroInforVO;

    constructor(
        heroID: Hero,
        readonly star: number,
        readonly token: boolean,
        readonly lucky: boolean,
    ) {
        this.heroInfo = row("hero", heroID);
    }

    get roleInfo(): RoleInforVO {
        return row("role", this.heroInfo.id);
    }
}
