/*
 * Pairs a hero's rows with his star and loyalty, and works out what he is busy with. The status is
 * not stored but asked of the escort, town and wanted proxies at each read, so it changes as soon
 * as their assignments do.
 */
import type { HeroInforVO } from "../../config/hero/HeroInforVO";
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import type { Hero } from "../../config/ids/Hero";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { snum } from "../../core/snum";
import { ModelText } from "../ModelText";
import { EscortProxy } from "../town/EscortProxy";
import { TownProxy } from "../town/TownProxy";
import { WantedProxy } from "../town/WantedProxy";

/** A hero who serves the town instead of fighting. */
export class VassalVO {
    readonly roleInfo: RoleInforVO;
    readonly heroInfo: HeroInforVO;
    readonly star = new snum();
    readonly loyal: snum;

    constructor(id: Hero) {
        this.roleInfo = row("role", id);
        this.heroInfo = row("hero", id);
        this.loyal = new snum(this.heroInfo.loyalty);
    }

    get policy(): number {
        return this.heroInfo.policy;
    }

    /** 0 free, 1 in an escort, 2 governor of a town, 3 on a wanted task. */
    get status(): number {
        const { id } = this.roleInfo;
        // The first match wins, so an escort hides a town and a town hides a wanted task.
        if (EscortProxy.instance.hasHero(id)) return 1;
        if (TownProxy.instance.isHeroTown(id)) return 2;
        return WantedProxy.instance.hasHero(id) ? 3 : 0;
    }

    get statusTip(): string {
        const { status } = this;
        // Status 2 means that isHeroTown has just found a town, hence the non-null assertion.
        if (status === 2) return Lang.load(ModelText.VASSAL_GOVERNS, null, TownProxy.instance.isHeroTown(this.roleInfo.id)!.name);
        // The list is indexed by status. Its third entry only keeps the place, as status 2 has
        // returned above with the town's name.
        return Lang.load([ModelText.VASSAL_FREE, ModelText.VASSAL_ESCORTS, ModelText.VASSAL_GOVERNS, ModelText.VASSAL_WANTED][status]);
    }

    get isBusy(): boolean {
        return this.status > 0;
    }
}
