import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import type { LordEnergyInforVO } from "../../config/progress/LordEnergyInforVO";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { SaveMark } from "../../core/scene/SaveMark";
import { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { Ink } from "../../engine/inks";
import { once, single } from "../../engine/single";
import type { Holder } from "../Holder";
import type { HeroGameVO } from "../hero/HeroGameVO";
import { ModelText } from "../ModelText";
import { Notice } from "../notify";
import { UnionProxy } from "../union/UnionProxy";
import { type LordRecord, LordVO } from "./LordVO";

/** The save section "lord"; older saves lack the solo team. */
export interface LordSection {
    main: LordRecord;
    /** Sweep team, main and second duel team, duel stance, solo team. */
    group: number[][] | null;
    energy: number;
}

/** The player's lord, his energy and his teams. */
export class LordProxy implements Holder {
    static get instance(): LordProxy {
        return single(LordProxy);
    }

    /** Rising by level. */
    energyConfigs: LordEnergyInforVO[] = [];
    /** May exceed its maximum. */
    readonly curEnergy = new snum();
    /** What each energy countdown adds. */
    readonly timeAddNum = new snum(1);
    sweep: number[] = [];
    duelMain: number[] = [];
    duelFu: number[] = [];
    /** The order of the troop types. */
    duelStance: number[] = [1, 2, 3, 0];
    soloTeam: number[] = [];
    private _vo: LordVO | null = null;

    constructor() {
        once(LordProxy, "instance!");
    }

    get vo(): LordVO {
        this._vo ??= new LordVO();
        return this._vo;
    }

    startNew(): void {
        this._vo = new LordVO();
        this.sweep = [];
        this.duelMain = [];
        this.duelFu = [];
        this.duelStance = [1, 2, 3, 0];
        this.soloTeam = [];
        this.curEnergy.setv(this.maxEnergy);
    }

    set loadData(section: LordSection | null | undefined) {
        this.startNew();
        if (!section) return;
        this.vo.loadData = section.main;
        this.setUnion(UnionProxy.instance.enterID > 0);
        if (section.group) [this.sweep, this.duelMain, this.duelFu, this.duelStance, this.soloTeam = []] = section.group;
        this.curEnergy.setv(section.energy);
    }

    get saveData(): LordSection {
        return {
            main: this.vo.saveData,
            group: [this.sweep, this.duelMain, this.duelFu, this.duelStance, this.soloTeam],
            energy: this.curEnergy.v,
        };
    }

    dailyRefresh(): void {}

    /** Removes heroes from the teams whom the player no longer has. */
    handleEnter(): void {
        for (const team of [this.sweep, this.duelMain, this.duelFu, this.soloTeam]) this.removeTeamHero(team);
    }

    setTeam(team: "sweep" | "duelMain" | "duelFu" | "soloTeam", heroes: readonly HeroGameVO[]): void {
        this[team] = heroes.map(({ roleInfo }) => roleInfo.id);
        SaveMark.instance.willSave = true;
    }

    /** Swaps two troop types. */
    swapStance(one: number, other: number): void {
        ArrayUtils.switchParam(one, other, this.duelStance);
        SaveMark.instance.willSave = true;
    }

    removeTeamHero(team: number[]): void {
        team.splice(0, team.length, ...team.filter(id => this.vo.hero.getVO(id)));
    }

    setUnion(isUnion: boolean): void {
        this.vo.isUnion = isUnion;
        this.vo.hero.updateAtt();
    }

    get maxEnergy(): number {
        const level = this.vo.level.v;
        return (this.energyConfigs.filter(row => row.level <= level).at(-1) ?? this.energyConfigs[0]).energy;
    }

    /** `force`: also beyond the maximum. */
    addEnergy(amount: number, force = false): void {
        if (force) this.curEnergy.add(amount);
        else if (this.curEnergy.v < this.maxEnergy) this.curEnergy.setv(Math.min(this.maxEnergy, this.curEnergy.v + amount));
        EventManager.dispatchEvent(EventName.REFRESH_ASSET);
    }

    /** Whether there is enough energy; shows a message if not. */
    hasEnergy(amount: number): boolean {
        if (this.curEnergy.v >= amount) return true;
        Notice.lackText(Good.ENERGY, amount);
        return false;
    }

    /** Spends energy; false when it is short, after a message. */
    checkEnergyUse(amount: number): boolean {
        if (amount < 0 || !this.hasEnergy(amount)) return false;
        this.curEnergy.reduce(amount);
        EventManager.dispatchEvent(EventName.REFRESH_ASSET);
        return true;
    }

    /** Adds lord experience and announces a new level. */
    addExpWithTip(exp: number): void {
        const before = this.maxEnergy;
        if (!this.vo.addExp(exp)) return;
        const level = this.vo.level.v;
        if (this.maxEnergy > before) Notice.news(Lang.load(ModelText.ENERGY_LIMIT_UP, Ink.good, level, this.maxEnergy), "AUDIO_LEVELUP");
        else Notice.topText(Lang.load(ModelText.LORD_LEVEL_UP, null, level));
    }
}
