/*
 * Gives certain counters a maximum that depends on VIP privileges and favour, or a reset to
 * something other than zero. `MARKS` assigns the classes by counter id; `newMarkVO` of MarkProxy
 * looks there and takes plain MarkVO for the rest. The maxima are getters, worked out on each
 * read, so `isFinish`, `leftNum` and `add` follow whatever VipProxy and FeelProxy return at that
 * moment.
 */
import { DefineData } from "../../config/DefineData";
import { Counter } from "../../config/ids/Counter";
import { Favour, Npc } from "../../config/ids/Npc";
import { Privilege } from "../../config/ids/Privilege";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { FeelProxy } from "../lord/FeelProxy";
import { VipProxy } from "../pay/VipProxy";
import { MarkVO } from "./MarkVO";

const vip = (func: Privilege): number => VipProxy.instance.getParam(func);
const favour = (npc: Npc, func: Favour): number => FeelProxy.instance.getUnlockNum(npc, func);

export class Mark1_Tax_VO extends MarkVO {}

export class Mark2_Bird_VO extends MarkVO {
    /**
     * Both bonuses add up: a base of 5 with 2 from favour and 3 from VIP allows 10. The inherited
     * `isFinish` takes a sum of 0 as no limit.
     */
    override get maxNum(): number {
        return this.baseInfo.max + favour(Npc.BIRDS, Favour.BIRD_FIGHTS) + vip(Privilege.BIRD_FIGHTS);
    }
}

export class Mark3_Energy_Buy_VO extends MarkVO {
    override get maxNum(): number {
        return this.baseInfo.max + vip(Privilege.ENERGY_PURCHASES);
    }
}

export class Mark4_Divine_Ten_VO extends MarkVO {
    /**
     * Favour is subtracted here, so the counter is finished sooner: a base of 10 with a favour of
     * 2 is finished at 8. The result has to stay above 0, since `isFinish` is false for any
     * maximum of 0 or less.
     */
    override get maxNum(): number {
        return this.baseInfo.max - favour(Npc.DIVINER, Favour.SOONER_SURE_HERO);
    }
}

export class Mark8_Escort_VO extends MarkVO {
    override get maxNum(): number {
        return this.baseInfo.max + vip(Privilege.ESCORTS) + favour(Npc.ESCORT, Favour.ESCORT_RUNS);
    }
}

export class Mark9_Escort_Refresh_VO extends MarkVO {
    override get maxNum(): number {
        return this.baseInfo.max + vip(Privilege.ESCORT_REFRESHES);
    }
}

/** The bonus for top-ups is reset weekly. */
export class Mark18_Money_VO extends MarkVO {
    /**
     * MarkProxy passes the daily refresh only to rows marked as daily, so this row needs that mark
     * even though its value is cleared just once a week.
     */
    override dailyRefresh(): void {
        if (TimeProxy.instance.isNextWeek) super.dailyRefresh();
    }
}

export class Mark23_Duel_Score_VO extends MarkVO {
    /**
     * The score begins at 100, also when a save without this counter is loaded, because `loadData`
     * of MarkProxy runs `startNew` first.
     */
    override startNew(): void {
        this.cur.setv(100);
    }

    /**
     * The inherited refresh would set the score to 0 instead of its starting value.
     */
    override dailyRefresh(): void {
        this.startNew();
    }
}

export class Mark24_Duel_VO extends MarkVO {
    override get maxNum(): number {
        return this.baseInfo.max + vip(Privilege.DUEL_ENTRIES);
    }
}

/** VIP privileges that raise the daily uses of the altars. */
const ALTARS: Record<number, Privilege> = {
    [Counter.ALTAR_1_RUNS]: Privilege.ALTAR_1_RUNS,
    [Counter.ALTAR_2_RUNS]: Privilege.ALTAR_2_RUNS,
    [Counter.ALTAR_3_RUNS]: Privilege.ALTAR_3_RUNS,
};

/** The uses of a pet altar. */
export class Mark_Altar_VO extends MarkVO {
    /**
     * One class serves three altars and finds the privilege by the id of its own row, so a further
     * altar needs an entry in both `ALTARS` and `MARKS`.
     */
    override get maxNum(): number {
        return this.baseInfo.max + vip(ALTARS[this.baseInfo.id]);
    }
}

export class Mark53_Solo_Score_VO extends MarkVO {
    override startNew(): void {
        this.cur.setv(DefineData.SOLO_SCORE[0].v);
    }

    /**
     * Returns to the first entry of `SOLO_SCORE`, where the inherited refresh would leave 0.
     */
    override dailyRefresh(): void {
        this.startNew();
    }
}

/** The counters with a maximum or a reset of their own. */
export const MARKS: Record<number, typeof MarkVO | undefined> = {
    [Counter.TAXES]: Mark1_Tax_VO,
    [Counter.BIRD_FIGHTS]: Mark2_Bird_VO,
    [Counter.ENERGY_PURCHASES]: Mark3_Energy_Buy_VO,
    [Counter.TEN_DRAWS]: Mark4_Divine_Ten_VO,
    [Counter.ESCORTS]: Mark8_Escort_VO,
    [Counter.ESCORT_REFRESHES]: Mark9_Escort_Refresh_VO,
    [Counter.DOUBLED_TOP_UPS]: Mark18_Money_VO,
    [Counter.DUEL_SCORE]: Mark23_Duel_Score_VO,
    [Counter.DUEL_ENTRIES]: Mark24_Duel_VO,
    [Counter.ALTAR_1_RUNS]: Mark_Altar_VO,
    [Counter.ALTAR_2_RUNS]: Mark_Altar_VO,
    [Counter.ALTAR_3_RUNS]: Mark_Altar_VO,
    [Counter.SOLO_SCORE]: Mark53_Solo_Score_VO,
};
