/*
 * Runs one buff on one unit from start to undoing. `initilize` stores target and data, starts the
 * timer and calls `startBuff`, where subclasses can alter stats through `change`. The amounts are
 * recorded per stat, and `handleFinish`, called by the timer or by a removal, takes them back
 * through `stopBuff`. The clip has a longer life: it stays until `destroy` gives it back, so a
 * finished buff still has to be destroyed.
 */
import { BattleManager } from "../../battle/BattleManager";
import type { BaseRole } from "../../battle/role/BaseRole";
import type { BattleVO } from "../../battle/vo/BattleVO";
import type { BuffInforVO } from "../../config/hero/BuffInforVO";
import type { BattleLayer } from "../../core/BattleLayer";
import type { MovieClipSeq } from "../../core/clip/MovieClipSeq";
import { AssetDict } from "../../core/load/AssetDict";
import { snum } from "../../core/snum";
import { GapTimer } from "../../core/timer/GapTimer";
import type { ClipData } from "../../engine/ClipData";
import { Ink } from "../../engine/inks";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { BuffData } from "./BuffData";
import type { BuffFlag } from "./BuffEffect";

/** Stats that buffs can change: `Worked` ones are sums of base and extra, the others are changed directly. */
type Worked = "ATK" | "DefPhy" | "DefMag" | "MISS" | "CritPhy" | "CritMag" | "RePhy" | "ReMag" | "SPD" | "ROF";
type Plain = "curePer" | "skillPer" | "curMana" | "hurtPhyPer" | "hurtMagPer";
type BuffStat = Worked | Plain;

/**
 * The list of `Plain` for use at run time. `satisfies` rejects a wrong name but not a missing one:
 * a stat added to the type only would be treated by `apply` as a `Worked` one.
 */
const PLAIN: readonly string[] = ["curePer", "skillPer", "curMana", "hurtPhyPer", "hurtMagPer"] satisfies Plain[];

/** A buff on a unit. */
export class BuffObj {
    /**
     * Set once, by `handleFinish`.
     */
    kill = false;
    readonly effects: BuffFlag[] = [];
    /**
     * Target and data are unset until `initilize`, so `vo` and `param` must not be used before it,
     * for instance in a constructor.
     */
    protected _target!: BaseRole;
    protected _data!: BuffData;
    protected readonly timer = new GapTimer();
    protected seq: MovieClipSeq | null = null;
    /** Atlas and name of the buff's own clip, if it has one; without a name the first clip. */
    protected readonly skin: string | null = null;
    protected readonly skinClip: string | undefined = "buff";
    protected readonly skinScale: number = 1;
    /** Changes to undo when the buff ends. */
    private readonly changes = new Map<BuffStat, number>();

    constructor(readonly baseInfo: BuffInforVO) {}

    initilize(target: BaseRole, data: BuffData): void {
        this._target = target;
        this._data = data;
        const { interval, skinArg, tip } = this.baseInfo;
        // The interval is capped by the duration: a time of 3 with an interval of 5 uses 3.
        this.timer.start(Math.min(data.time, interval), data.time, this.onProcess, this.handleFinish, this);
        this.startBuff();
        if (skinArg) this.createSkin();
        if (tip) target.word.addPop(tip, Ink.lack, 10);
    }

    protected createSkin(): void {
        // Without an atlas name, or if no atlas is found, the shared clip with the row's
        // `animateID` is used.
        const own = this.skin && AssetDict.getFac(this.skin);
        this.addSkin(own ? own.clip(this.skinClip) : AssetDict.getBuffSeq(`skin${this.baseInfo.animateID}`));
        this.setSkinPos();
    }

    protected addSkin(clip: ClipData | null): void {
        if (!clip) return;
        // The object comes from a pool and may have been used before, so clip and scale are set
        // each time.
        this.seq = EffectManager.pool.pop<MovieClipSeq>("MovieClipSeq");
        this.seq.setSquences(clip);
        this.seq.scale.set(this.skinScale);
    }

    protected setSkinPos(): void {
        const { seq } = this;
        if (!seq) return;
        // The `!` relies on `initilize`, which creates a skin only if `skinArg` is set; a subclass
        // that calls this by another way must ensure it too.
        const [front, place] = this.baseInfo.skinArg!;
        const { height, view } = this._target;
        // Place 2 is the middle of the unit, so a height of 80 gives -40, and 3 is the top of its
        // view. Other values leave y alone.
        if (place === 2) seq.y = -height / 2;
        else if (place === 3) seq.y = -view.viewHeight;
        (front >= 1 ? view.frontContainer : view.backContainer).addChild(seq);
    }

    protected startBuff(): void {}

    /** Overrides must call the base, which undoes the changes. */
    protected stopBuff(): void {
        // Uses `apply` and not `change`, which would write to the map while it is being walked.
        for (const [stat, amount] of this.changes) this.apply(stat, -amount);
        this.changes.clear();
    }

    /** Called at the interval of the buff's row. */
    protected onProcess(): void {}

    /** Changes a stat until the buff ends. */
    protected change(stat: BuffStat, amount: number): void {
        // Amounts for one stat are summed: 10 and then -4 leave 6 on record, and the end of the
        // buff applies -6.
        this.changes.set(stat, (this.changes.get(stat) ?? 0) + amount);
        this.apply(stat, amount);
    }

    private apply(stat: BuffStat, amount: number): void {
        const { vo } = this;
        if (isPlain(stat)) {
            const cell = vo[stat];
            if (cell instanceof snum) cell.add(amount);
            else cell.v += amount;
        } else {
            // The names are built from the stat: `ATK` adds to `extraATK` and then calls
            // `updateATK`. Each `Worked` name therefore needs both members on the unit's values.
            vo[`extra${stat}`].add(amount);
            vo[`update${stat}`]();
        }
    }

    update(): void {
        this.timer.update();
        this.seq?.update();
    }

    handleFinish(): void {
        // Timer and removal can both end a buff; a second call must not undo the changes again.
        // The flag is set before `stopBuff`, so a call from within it returns too.
        if (this.kill) return;
        this.kill = true;
        this.timer.stop();
        this.stopBuff();
    }

    get vo(): BattleVO {
        return this._target.vo;
    }
    get param(): readonly unknown[] {
        return this._data.param;
    }
    get layer(): BattleLayer {
        return BattleManager.instance.layer;
    }

    protected getParam(index: number): number {
        const value = this.param[index];
        // Stops at a missing or wrong parameter, which would otherwise turn a stat into NaN.
        if (typeof value !== "number") throw new Error(`buff ${this.baseInfo.id}: no number at ${index}`);
        return value;
    }

    /** A parameter as a percentage of a value. */
    protected percent(index: number, of: number): number {
        // A parameter of 15 and a value of 200 give 30.
        return this.getParam(index) * of * 0.01;
    }

    destroy(): void {
        this.timer.destroy();
        this.seq?.recyle();
        // Cleared so that a second `destroy` cannot give the same clip back twice.
        this.seq = null;
    }
}

const isPlain = (stat: BuffStat): stat is Plain => PLAIN.includes(stat);
