import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { LordProxy } from "../../model/lord/LordProxy";
import { ADuelWindow } from "./ADuelWindow";
import { DuelChoosePanel } from "./DuelChoosePanel";
import type { DuelPanel } from "./DuelPanel";
import { DuelTeamUI } from "./DuelTeamUI";

const TEAM = 5;

/** Where the player sets up both duel teams. */
export class DuelTeamPanel extends ADuelWindow {
    private _ui!: DuelTeamUI;
    private readonly choose = new DuelChoosePanel();
    private changed = false;

    constructor(private readonly lobby: Pick<DuelPanel, "showTeam">) {
        super();
    }

    override layout(): void {
        super.layout();
        this._ui = new DuelTeamUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override show(): void {
        super.show();
        this._ui.refresh();
        this.changed = false;
    }

    /** However it is closed. */
    override close(): void {
        super.close();
        if (this.changed) this.lobby.showTeam();
    }

    override onPanel({ nameType }: PanelEvent): void {
        const lord = LordProxy.instance;
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnReset0") this.setTeam("duelMain", [], "AUDIO_CANCEL");
        else if (nameType === "btnReset1") this.setTeam("duelFu", [], "AUDIO_CANCEL");
        else if (nameType === "selectMain") this.chooseTeam("duelMain", lord.duelFu, 452);
        else if (nameType === "selectFu") this.chooseTeam("duelFu", lord.duelMain, 458);
    }

    /** Nobody can be in both teams. */
    private chooseTeam(team: "duelMain" | "duelFu", other: readonly number[], textID: number): void {
        const heroes = LordProxy.instance.vo.hero.sortList.filter(({ roleInfo }) => !other.includes(roleInfo.id));
        this.choose.initilize(heroes, TEAM, textID, chosen => {
            const ids = chosen.map(({ roleInfo }) => roleInfo.id);
            this.setTeam(team, ids, "AUDIO_CONFIRM");
        });
    }

    private setTeam(team: "duelMain" | "duelFu", ids: number[], sound: string): void {
        LordProxy.instance[team] = ids;
        this._ui.refresh();
        this.changed = true;
        SoundManager.audio.play(sound);
    }

    override destroy(): void {
        super.destroy();
        this.choose.destroy();
    }
}
