import type { StarInforVO } from "../../config/campaign/StarInforVO";
import type { StarNeedData } from "../../config/campaign/StarNeedData";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { EventManager, type GameEvent } from "../../core/EventManager";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { TopTextEffect } from "../../ui/effects/TopTextEffect";
import { MissionText } from "../MissionText";

export const MET = 1;
export const FAILED = 2;

/** A condition for a star. It listens to the battle until it is met or failed; still open at the victory, it counts as met. */
export class AStarObj {
    protected readonly _info: StarInforVO;
    /** 0 open, 1 met, 2 failed. */
    private _status = 0;
    private readonly heard: { name: string; hear: (event: GameEvent<never>) => void }[] = [];

    constructor(protected readonly _data: StarNeedData) {
        this._info = row("mission_star", _data.id.v);
        this.watch();
    }

    /** Override to add listeners. */
    protected watch(): void {}

    /** Listens on the event bus as long as the condition is open. */
    protected listen<Data>(name: string, rule: (data: Data) => void): void {
        const hear = ({ data }: GameEvent<Data>): void => {
            if (!this._status) rule(data);
        };
        EventManager.addListener(name, hear, this);
        this.heard.push({ name, hear });
    }

    update(): void {
        if (!this._status) this.overUpdate();
    }

    protected overUpdate(): void {}

    /** The battle is won. */
    handleFinish(): void {
        this.setStatus(MET, false);
    }

    protected fail(): void {
        this.setStatus(FAILED, true);
    }

    setStatus(status: number, announce: boolean): void {
        if (this._status) return;
        this._status = status;
        if (!announce) return;
        if (status === MET) TopTextEffect.instance.create(Lang.load(MissionText.STAR_WON) + this.whiteRes, Ink.good, "AUDIO_STAR_SUCCESS");
        else TopTextEffect.instance.create(Lang.load(MissionText.STAR_LOST) + this.whiteRes, Ink.bad, "AUDIO_STAR_FAIL");
    }

    get status(): number {
        return this._status;
    }

    protected get param(): number {
        return this._data.param?.v ?? 0;
    }

    /** The description, with the current state. */
    get des(): string {
        if (!this._status) return this.goal;
        const [word, colour] = this._status === MET ? [MissionText.STAR_MET, Ink.good] : [MissionText.STAR_FAILED, Ink.bad];
        return this.goal + TxtUtils.setColor(Lang.load(word), colour);
    }

    protected get goal(): string {
        return this._info.getDes(this._data, Ink.accent);
    }

    get whiteRes(): string {
        return this._info.getDes(this._data);
    }

    destroy(): void {
        for (const { name, hear } of this.heard) EventManager.removeListener(name, hear, this);
        this.heard.length = 0;
    }
}
