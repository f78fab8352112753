/*
 * Runs the gathering of a battle: it places the points, works the one the player has chosen and
 * counts wood and ore. A tap or autoChoose leads to startGather, whose timer calls handleGather;
 * that adds the yield, takes it from the point and shows a tip. RoleGather shares the points and
 * calls gain and take itself, so a point can run out under either of them. Call initilize before a
 * battle's points are added and clean after it, since the clip exists only between the two.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { GatherData } from "../../config/GatherData";
import { Material } from "../../config/ids/Material";
import { Setting } from "../../config/ids/Setting";
import { Talent } from "../../config/ids/Talent";
import { row } from "../../config/row";
import { MovieClipSeq } from "../../core/clip/MovieClipSeq";
import { SinglePool } from "../../core/clip/SinglePool";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { AssetDict } from "../../core/load/AssetDict";
import { snum } from "../../core/snum";
import { SoundManager } from "../../core/sound/SoundManager";
import { stepAll } from "../../core/stepAll";
import { LoopTimer } from "../../core/timer/LoopTimer";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MethodUtils } from "../../core/utils/MethodUtils";
import { once, single } from "../../engine/single";
import { LordProxy } from "../../model/lord/LordProxy";
import { OptionProxy } from "../../model/option/OptionProxy";
import { VipProxy } from "../../model/pay/VipProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BattleManager } from "../BattleManager";
import type { Gathered } from "./Gathered";
import { GatherObj } from "./GatherObj";
import { GatherTipItem } from "./GatherTipItem";

/** The trees and mines of a battle, and what the player has from them. */
export class GatherManager {
    static get instance(): GatherManager {
        return single(GatherManager);
    }

    readonly wood = new snum();
    readonly mine = new snum();
    readonly list: GatherObj[] = [];
    /** Where the player gathers. */
    cur: GatherObj | null = null;
    /** The option for quick waves also doubles what is gathered. */
    open_quick = true;
    /** Whether the field has trees or mines; without any, gatherers fight. */
    has_wood = false;
    has_mine = false;
    private clip: MovieClipSeq | null = null;
    private readonly timer = new LoopTimer();
    private readonly pool = new SinglePool(GatherTipItem);
    private readonly tips: GatherTipItem[] = [];

    constructor() {
        once(GatherManager);
    }

    initilize(quick = true): void {
        this.open_quick = quick;
        this.list.length = 0;
        this.wood.setv(0);
        this.mine.setv(0);
        // Both are set whatever layout adds later. RoleGather reads them to decide between
        // gathering and fighting.
        this.has_wood = this.has_mine = true;
        this.clip = new MovieClipSeq();
        this.clip.visible = false;
        BattleManager.instance.layer.front.addChild(this.clip);
        this.cur = null;
    }

    /** Puts each gather point on a free place of its kind; those beyond the number of places are left out. */
    layout(entries: readonly GatherData[]): void {
        // Copies of the coordinate lists, because chosen places are taken out of them. Entries of
        // one kind share what is left: with 3 places, an entry of 5 puts down 3 points and the
        // next one none.
        const places = [Material.WOOD, Material.ORE].map(type => [...ConfigGame.instance.getCoordList(type)]);
        for (const { id, amount } of entries) {
            const info = row("battle_gather", id);
            const free = places[info.isWood ? 0 : 1];
            for (let i = 0; i < amount && free.length; i++) {
                const point = new GatherObj(info);
                const { x, y } = ArrayUtils.randomOne(free, true);
                point.position.set(x, y);
                this.add(point);
            }
        }
        // The field is visible during the opening dialogue, before the battle is stepped.
        MethodUtils.sortYIndex(BattleManager.instance.layer.obj);
    }

    add(point: GatherObj): void {
        BattleManager.instance.layer.obj.addChild(point);
        this.list.push(point);
        point.on("pointertap", () => {
            if (!BattleManager.isEnd) this.startGather(point);
        });
    }

    update(): void {
        // The gathering clock stands still while no point is chosen. It runs before the loop
        // below, so a point that it empties has already left the list.
        if (this.cur) {
            this.clip?.update();
            this.timer.update();
        }
        for (const point of this.list) point.update();
        stepAll(this.tips, this.keepTip);
    }

    /**
     * An arrow function, so that `this` holds when it is passed as a callback. Finished tips go
     * back to the pool for createTip.
     */
    private readonly keepTip = (tip: GatherTipItem): void => {
        tip.recyle();
        this.pool.push(tip);
    };

    startGather(point: GatherObj): void {
        this.cur?.resetAni();
        // Choosing the current point again must not restart the timer, or repeated taps would hold
        // back the yield.
        if (point === this.cur) return;
        this.cur = point;
        const { isWood, speed } = point.baseInfo;
        const talent = LordProxy.instance.vo.talent.getVO(isWood ? Talent.QUICK_WOOD : Talent.QUICK_ORE);
        // The talent shortens the interval by a percentage: a speed of 2 with a parameter of 25
        // gives 2 * 0.75 = 1.5. A missing talent or level 0 leaves it unchanged.
        const quicker = talent && talent.level.v > 0 ? talent.curParam : 0;
        this.timer.start(speed * (1 - 0.01 * quicker), this.handleGather, this);
        if (!this.clip) return;
        this.clip.visible = true;
        this.clip.position.set(point.x, point.y - point.height / 2);
        this.clip.setSquences(AssetDict.getAni(isWood ? "SEQ_GATHER_WOOD" : "SEQ_GATHER_MINE"));
    }

    /** Listeners of GATHERING may stop the gathering or start it elsewhere. */
    private handleGather(): void {
        const point = this.cur;
        if (!point) return;
        const { isWood, amount, type } = point.baseInfo;
        const quick = this.open_quick && OptionProxy.instance.isOpen(Setting.QUICK_WAVES);
        // Never more than the point still holds: an amount of 3 doubles to 6, but a point with 4
        // left yields 4. Rounding up keeps a doubled fraction whole, so 1.25 gives 3.
        const gain = Math.min(quick ? Math.ceil(2 * amount) : amount, point.curNum.v);
        this.gain(isWood, gain);
        // Read between the two calls: a listener in `gain` may have changed `cur`, and `take`
        // clears it when the point runs out. Without this, the automatic choice would override
        // what the listener decided.
        const goesOn = this.cur === point;
        // An emptied point has had its own sound and effect in `take`, so the tip and the usual
        // sound are skipped.
        if (this.take(point, gain)) {
            if (goesOn && VipProxy.instance.isGatherAuto) this.autoChoose(type);
            return;
        }
        if (point.inScreen) this.createTip(isWood, gain, point.x, point.y - point.height / 2);
        SoundManager.audio.play(isWood ? "AUDIO_GATHER_WOOD" : "AUDIO_GATHER_MINE", 0);
    }

    /** Adds to what the player has gathered in this battle. */
    gain(isWood: boolean, value: number): void {
        (isWood ? this.wood : this.mine).add(value);
        EventManager.dispatchEvent(EventName.GATHERING, { isWood, value } satisfies Gathered);
    }

    /** True when the point is now empty and has been removed. */
    take(point: GatherObj, value: number): boolean {
        // The caller limits `value` to what is left, and reports it through `gain` separately,
        // since enemy gatherers take without adding to the player's stock.
        point.curNum.reduce(value);
        point.startShake();
        if (point.curNum.v > 0) return false;
        const { x, y } = point;
        this.remove(point);
        // Only the player's own point ends his gathering; one emptied by a unit elsewhere does
        // not. stop can still reset the removed point, because the destroy of GatherObj just
        // detaches it and ends its timer.
        if (point === this.cur) this.stop();
        SoundManager.audio.play(point.baseInfo.isWood ? "AUDIO_KILL_WOOD" : "AUDIO_KILL_MINE");
        EffectManager.addMovieClip("SEQ_KILL_MINE", x, y, BattleManager.instance.layer.front);
        return true;
    }

    /** The quickest point of the kind. */
    autoChoose(type: Material): void {
        if (BattleManager.isEnd) return;
        let best: GatherObj | null = null;
        // `speed` is the interval between yields, so the lowest is the quickest; on a tie the
        // earlier point in the list wins. If no point of the kind is left, nothing changes.
        for (const point of this.list)
            if (point.baseInfo.type === type && (!best || point.baseInfo.speed < best.baseInfo.speed)) best = point;
        if (best) this.startGather(best);
    }

    stop(): void {
        if (this.clip) this.clip.visible = false;
        this.timer.stop();
        // Must come before `cur` is cleared, or the point would keep the height its wobble had
        // reached.
        this.cur?.resetAni();
        this.cur = null;
    }

    /**
     * Does not end the gathering; a caller that removes the current point has to call stop as
     * well.
     */
    remove(point: GatherObj): void {
        point.removeAllListeners("pointertap");
        point.destroy();
        ArrayUtils.remove(point, this.list);
    }

    createTip(isWood: boolean, value: number, x: number, y: number): void {
        const tip = this.pool.pop();
        // The position comes before initilize, which works out from it how high the tip may rise.
        tip.position.set(x, y);
        tip.initilize(isWood, value);
        BattleManager.instance.layer.front.addChild(tip);
        this.tips.push(tip);
    }

    getList(type: number): GatherObj[] {
        return this.list.filter(point => point.baseInfo.type === type);
    }

    /**
     * Answers without building an array, which suits the units that ask on every standing step.
     */
    hasType(type: number): boolean {
        for (const point of this.list) if (point.baseInfo.type === type) return true;
        return false;
    }

    clean(): void {
        this.stop();
        this.pool.clean();
        this.clip?.destroy();
        this.clip = null;
        // Goes through a copy, because remove takes points out of the list itself.
        for (const point of [...this.list]) this.remove(point);
        // Tips still rising are not in the pool, so cleaning the pool does not reach them.
        for (const tip of this.tips) tip.destroy();
        this.tips.length = 0;
        this.has_wood = this.has_mine = false;
    }
}
