/*
 * Derives every red dot from the current state of the other proxies. Nothing is stored here, so a
 * button has to read its getter again after a change. Where a feature can be locked, the unlock
 * test comes first and hides the dot whatever else is true. Claims and actions that are tracked by
 * a counter lose their dot once that counter is finished.
 */
import { GoodTab } from "../../config/goods/GoodTab";
import { Counter } from "../../config/ids/Counter";
import { Feature } from "../../config/ids/Feature";
import { Good } from "../../config/ids/Good";
import { RankProxy } from "../../net/req/rank/RankProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { GoodProxy } from "../good/GoodProxy";
import { LordProxy } from "../lord/LordProxy";
import { MarkProxy } from "../mark/MarkProxy";
import { PackProxy } from "../option/PackProxy";
import { MallDaypayProxy } from "../pay/MallDaypayProxy";
import { MallGrowProxy } from "../pay/MallGrowProxy";
import { VipProxy } from "../pay/VipProxy";
import { PhoneProxy } from "../phone/PhoneProxy";
import { DailyBoxProxy } from "../task/DailyBoxProxy";
import { HonorProxy } from "../task/HonorProxy";
import { CollectProxy } from "../town/CollectProxy";
import { taxPrice } from "../town/govern";
import { TownProxy } from "../town/TownProxy";
import { WantedProxy } from "../town/WantedProxy";
import { UnionTaskProxy } from "../union/UnionTaskProxy";
import { UnlockProxy } from "../unlock/UnlockProxy";

/**
 * Places in the battle pack, compared with the number of filled ones in `hasPackDot`.
 */
const PACK_GOODS = 5;
const PACK_TALENTS = 3;

/** Whether the buttons have a red dot. */
export class DotChecker {
    /**
     * Each card counts only while it is held, so one claimed card does not hide the other.
     * `isFinish` may be detached from the class because its body does not use `this`.
     */
    static get hasSubDot(): boolean {
        const { isMonth, isForever } = StoreProxy.instance.store;
        const { isFinish } = DotChecker;
        return (isMonth && !isFinish(Counter.MONTH_CARD_CLAIM)) || (isForever && !isFinish(Counter.FOREVER_CARD_CLAIM));
    }

    /**
     * Finished steps give no dot until `isGrow` is set in the store.
     */
    static get hasGrowDot(): boolean {
        return StoreProxy.instance.store.isGrow && MallGrowProxy.instance.list.some(step => !step.hasGet && step.isAreaFinish);
    }

    static get hasDaypayDot(): boolean {
        return MallDaypayProxy.instance.list.some(gift => !gift.hasGet && gift.canGet);
    }

    static get hasVipDot(): boolean {
        return VipProxy.instance.list.some(vip => !vip.hasGet && vip.canGet);
    }

    /** The battle pack has free places for items or talents that the player owns. */
    static get hasPackDot(): boolean {
        if (!DotChecker.isOpen(Feature.BATTLE_PACK)) return false;
        const { good, talent } = PackProxy.instance;
        // Counts stacks, not pieces. With 2 items packed, a third stack gives the dot; with 5
        // packed, none does, however many are owned. Both counts are functions, so they run only
        // when there is a free place to fill.
        const owned = () => GoodProxy.instance.list.filter(stack => stack.baseInfo.label === GoodTab.BATTLE).length;
        const learned = () => LordProxy.instance.vo.talent.skillList.length;
        return (good.length < PACK_GOODS && owned() > good.length) || (talent.length < PACK_TALENTS && learned() > talent.length);
    }

    /** The reward for the lord's place on the board of power. */
    static get hasRankDot(): boolean {
        return DotChecker.isOpen(Feature.RANKS) && !DotChecker.isFinish(Counter.POWER_RANK_REWARD) && RankProxy.instance.isRewardTime;
    }

    static get hasDailyDot(): boolean {
        return DailyBoxProxy.instance.hasDot;
    }

    static get hasHonorDot(): boolean {
        return HonorProxy.instance.list.some(honor => honor.canGet);
    }

    /**
     * Same test as `hasHonorDot`, limited to one tab, so a dot on a tab implies the dot on the
     * button.
     */
    static hasHonorTabDot(label: number): boolean {
        return HonorProxy.instance.list.some(honor => honor.baseInfo.label === label && honor.canGet);
    }

    static get hasCollectDot(): boolean {
        return CollectProxy.instance.list.some(reward => !reward.hasGet && reward.isComplete);
    }

    static get hasPhoneDot(): boolean {
        return DotChecker.isOpen(Feature.PHONE) && PhoneProxy.instance.list.some(app => app.visible && app.hasDot);
    }

    static get hasTalentDot(): boolean {
        return LordProxy.instance.vo.talent.hasDot;
    }

    /**
     * Needs enough orders for the current `taxPrice()` as well as a town that can pay: open, with
     * a hero and without trouble. The towns are searched last, only when the counter and the
     * orders allow it.
     */
    static get hasTaxDot(): boolean {
        return (
            !DotChecker.isFinish(Counter.TAXES) &&
            DotChecker.owned(Good.TAX_ORDER) >= taxPrice() &&
            TownProxy.instance.list.some(town => town.hasHero && !town.isTrouble && town.isOpen)
        );
    }

    /**
     * A town counts under the same conditions as for taxes, plus a probe that is not finished; no
     * item is required.
     */
    static get hasProbeDot(): boolean {
        return TownProxy.instance.list.some(town => town.hasHero && !town.isProbeFinish && !town.isTrouble && town.isOpen);
    }

    static get hasTroubleDot(): boolean {
        return TownProxy.instance.list.some(town => town.isTrouble);
    }

    /**
     * One appointment is enough. Unlike for taxes and probes, trouble in the town does not matter
     * here.
     */
    static get hasEmployDot(): boolean {
        return DotChecker.owned(Good.APPOINTMENT) > 0 && TownProxy.instance.list.some(town => !town.hasHero && town.isOpen);
    }

    static get hasTokenDot(): boolean {
        return GoodProxy.instance.list.some(stack => stack.canEmploy);
    }

    static get hasPropDot(): boolean {
        return GoodProxy.instance.list.some(stack => stack.canOpen);
    }

    static get hasDepotDot(): boolean {
        return DotChecker.hasTokenDot || DotChecker.hasPropDot;
    }

    /**
     * Status 0 gives the dot at once, status 1 only when the mission is complete, and from 2 on
     * there is none.
     */
    static get hasWantedDot(): boolean {
        return (
            DotChecker.isOpen(Feature.WANTED) &&
            WantedProxy.instance.list.some(({ status, isComplete }) => status.v <= 0 || (status.v <= 1 && isComplete))
        );
    }

    /**
     * Membership is required besides the unlocked feature. Donations that are still open keep the
     * dot on even when no task has one.
     */
    static get hasUnionDot(): boolean {
        if (!DotChecker.isOpen(Feature.UNION) || !LordProxy.instance.vo.isUnion) return false;
        return UnionTaskProxy.instance.hasDot || !DotChecker.isFinish(Counter.UNION_DONATIONS);
    }

    /** 1 the tavern street, 2 the market street. */
    static hasNpcDot(group: number): boolean {
        return LordProxy.instance.vo.npc.getList(group).some(npc => npc.hasDot);
    }

    private static isOpen(feature: Feature): boolean {
        return UnlockProxy.instance.isOpen(feature);
    }

    private static isFinish(counter: Counter): boolean {
        return MarkProxy.instance.isFinish(counter);
    }

    private static owned(goodID: Good): number {
        return GoodProxy.instance.getNum(goodID);
    }
}
