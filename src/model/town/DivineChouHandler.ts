import { DefineData } from "../../config/DefineData";
import type { HeroInforVO } from "../../config/hero/HeroInforVO";
import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { HeroPool } from "../../config/ids/Hero";
import { Favour, Npc } from "../../config/ids/Npc";
import { Privilege } from "../../config/ids/Privilege";
import { DailyGoal, HonorGoal, SevenGoal } from "../../config/ids/Progress";
import type { Drop } from "../../config/ids/Reward";
import { row } from "../../config/row";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { GoodProxy } from "../good/GoodProxy";
import { GoodUtils } from "../good/GoodUtils";
import { RewardUtils } from "../good/RewardUtils";
import { RewardVO } from "../good/RewardVO";
import { HeroProxy } from "../hero/HeroProxy";
import { FeelProxy } from "../lord/FeelProxy";
import { MarkProxy } from "../mark/MarkProxy";
import { VipProxy } from "../pay/VipProxy";
import { DailyProxy } from "../task/DailyProxy";
import { HonorProxy } from "../task/HonorProxy";
import { SevenProxy } from "../task/SevenProxy";
import { Divine_Reward_Good_VO } from "./Divine_Reward_Good_VO";
import { Divine_Reward_Hero_VO } from "./Divine_Reward_Hero_VO";
import type { DivineTokenVO } from "./DivineTokenVO";

export type DivineReward = Divine_Reward_Good_VO | Divine_Reward_Hero_VO;

/** Cumulative chances in percent of a good of drop 1, of drop 2, and of a hero of rarity 0, 1 and 2. */
const PLAIN_ODDS = [30, 55, 75, 95, 100];
const PAID_ODDS = [30, 54, 74, 94, 100];
/** Cumulative chances in percent of 0 to 6 stars. */
const STAR_ODDS = [50, 70, 89, 94, 97, 99, 100];
const LUCKY_STAR = 2;
const TEN = 10;
/** A reading with at least this many tokens is a success. */
const RIGHT = 10;

/** Draws heroes and goods, and reads hexagrams for tokens. Returned results are already granted. */
export class DivineChouHandler {
    private readonly firstTen = MarkProxy.instance.row(Counter.FIRST_TEN_DRAW);
    /** Counter of ten-draws towards the guaranteed hero. */
    private readonly sureTen = MarkProxy.instance.row(Counter.TEN_DRAWS);
    private results: DivineReward[] = [];
    private grants: RewardVO[] = [];

    /** Free draws first, then up to ten tickets at once, then premium currency; null when the lord has none of these. */
    drawOne(): DivineReward[] | null {
        const free = MarkProxy.instance.row(Counter.FREE_DRAWS);
        const tickets = Math.min(TEN, GoodProxy.instance.getNum(Good.TICKET));
        if (!free.isFinish) {
            free.add();
            return withOmens(this.handleOne(1, false), 10);
        }
        if (tickets > 0) {
            GoodProxy.instance.useItem(Good.TICKET, tickets, false);
            return withOmens(this.handleOne(tickets, false), 10 * tickets);
        }
        return GoodUtils.checkUse(Good.INGOT, DefineData.DIVINE_BUY_ONE.v) ? withOmens(this.handleOne(1, true), 10) : null;
    }

    drawTen(): DivineReward[] | null {
        if (!GoodUtils.checkUse(Good.INGOT, DefineData.DIVINE_BUY_TEN.v)) return null;
        HonorProxy.instance.addProcess(HonorGoal.TEN_DRAW);
        return withOmens(this.handleTen(), 120);
    }

    /** Reads up to `times` hexagrams, until one succeeds or the omens are used up. Empty without omens. */
    read(entry: DivineTokenVO, times: number): Divine_Reward_Good_VO[] {
        const results: Divine_Reward_Good_VO[] = [];
        do {
            if (!GoodUtils.checkUse(Good.OMEN, DefineData.DIVINE_GUA_NEED.v)) break;
            results.push(this.createGua(entry));
            DailyProxy.instance.addProcss(DailyGoal.DIVINE);
            SevenProxy.instance.addProcess(SevenGoal.DIVINE);
        } while (results.length < times && !isRight(results) && !GoodUtils.isLack(Good.OMEN, DefineData.DIVINE_GUA_NEED.v));
        return results;
    }

    /** `paid`: by premium currency, which raises the chance of the best heroes. */
    handleOne(count: number, paid: boolean): DivineReward[] {
        this.begin(count);
        this.draw(count, paid ? PAID_ODDS : PLAIN_ODDS);
        return this.finish();
    }

    handleTen(): DivineReward[] {
        this.begin(TEN);
        this.addSureHero();
        this.draw(TEN - this.results.length, PLAIN_ODDS);
        return this.finish();
    }

    /** Tokens of the chosen hero: many on a success, else a few. */
    createGua(entry: DivineTokenVO): Divine_Reward_Good_VO {
        const { token } = entry.heroInfo;
        let amount = MathUtils.randomIntWithMax(1, 2);
        let lucky = false;
        if (MathUtils.checkOdds(entry.rate.v)) {
            entry.reset();
            lucky = isLucky(Favour.LUCKY_TOKENS, Privilege.LUCKY_TOKENS);
            amount = entry.baseInfo.randValue * (lucky ? 2 : 1);
        } else entry.add(0.1 * MathUtils.randomIntWithMax(10, 50));
        GoodProxy.instance.addItem(token.id, amount, true);
        return new Divine_Reward_Good_VO(new RewardVO(token.id, amount), lucky);
    }

    private begin(count: number): void {
        this.results = [];
        this.grants = [new RewardVO(Good.SILK, count)];
    }

    private finish(): DivineReward[] {
        RewardUtils.addMulti(this.grants, false);
        this.grants = [];
        return ArrayUtils.randomSort(this.results);
    }

    private addSureHero(): void {
        const { firstTen, sureTen } = this;
        if (!firstTen.isFinish) {
            firstTen.add();
            sureTen.add();
            const id = ArrayUtils.randomOne(row("divine_hero", HeroPool.DRAWS).list).v;
            this.addHero([row("hero", id)]);
        } else if (sureTen.isFinish) {
            sureTen.cur.setv(0);
            this.addHero(heroesOf(2));
        } else sureTen.add();
    }

    private draw(count: number, odds: readonly number[]): void {
        for (let i = 0; i < count; i++) {
            if (isLucky(Favour.LUCKY_DRAWS, Privilege.LUCKY_DRAWS)) {
                this.addHero([...heroesOf(2), ...heroesOf(1)], true);
                continue;
            }
            const kind = lotOf(odds);
            if (kind < 2) this.addGood(kind + 1);
            else this.addHero(heroesOf(kind - 2));
        }
    }

    /** Here every entry of the drop has the same chance. */
    private addGood(dropID: Drop): void {
        const reward = ArrayUtils.randomOne(row("drop", dropID).dropArr).newReward;
        this.results.push(new Divine_Reward_Good_VO(reward));
        this.grants.push(reward);
    }

    private addHero(pool: HeroInforVO[], lucky = false): void {
        const heroes = HeroProxy.instance;
        const star = Math.max(lotOf(STAR_ODDS), lucky ? LUCKY_STAR : 0);
        const { id, token } = ArrayUtils.randomOne(pool);
        const known = heroes.isExist(id);
        const paidOut = known && heroes.getStarNum(id) >= star;
        if (paidOut) this.grants.push(new RewardVO(token.id, token.amount));
        else if (known) heroes.setHigherStar(id, star);
        else heroes.addEmploy(id, star);
        this.results.push(new Divine_Reward_Hero_VO(id, star, paidOut, lucky));
    }
}

/** Adds the omens that every draw gives, the currency for hexagrams. */
function withOmens(results: DivineReward[], omens: number): DivineReward[] {
    GoodProxy.instance.addItem(Good.OMEN, omens, false);
    return results;
}

function lotOf(odds: readonly number[]): number {
    const lot = MathUtils.randomIntWithMax(1, 100);
    return odds.findIndex(last => lot <= last);
}

const heroesOf = (rare: number): HeroInforVO[] => HeroProxy.instance.configs.filter(row => row.rare === rare);

/** A small chance, only once the diviner's affection has unlocked it. */
const isLucky = (feelType: Favour, vipFunc: Privilege): boolean =>
    FeelProxy.instance.hasUnlock(Npc.DIVINER, feelType) && MathUtils.checkOdds(1 + VipProxy.instance.getParam(vipFunc));

/** Whether the last reading was a success. */
export const isRight = (results: readonly Divine_Reward_Good_VO[]): boolean => results[results.length - 1].rewardVO.amount >= RIGHT;
