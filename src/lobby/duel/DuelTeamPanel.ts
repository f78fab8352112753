/*
 * Lets the player fill or empty the two duel teams. A tap on a team opens the hero chooser, whose
 * result goes through setTeam, as does a reset with an empty list. setTeam writes to LordProxy,
 * redraws this window and notes the change; the lobby behind is redrawn once, on closing.
 */
import { TEAM } from "../../config/hero/team";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import type { TextID } from "../../core/texts";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { ADuelWindow } from "./ADuelWindow";
import { DuelChoosePanel } from "./DuelChoosePanel";
import type { DuelPanel } from "./DuelPanel";
import { DuelTeamUI } from "./DuelTeamUI";
import { DuelText } from "./DuelText";

/** Where the player sets up both duel teams. */
export class DuelTeamPanel extends ADuelWindow<DuelTeamUI> {
    protected override readonly view = DuelTeamUI;
    private readonly choose = new DuelChoosePanel();
    private changed = false;

    /**
     * Only showTeam is needed from the lobby, and the type asks for no more.
     */
    constructor(private readonly lobby: Pick<DuelPanel, "showTeam">) {
        super();
    }

    override show(): void {
        super.show();
        this._ui.refresh();
        // Each opening starts without changes, so just looking at the teams does not redraw the
        // lobby.
        this.changed = false;
    }

    /** Overridden because a tap beside the window closes it too. */
    override close(): void {
        super.close();
        if (this.changed) this.lobby.showTeam();
    }

    override onPanel({ nameType }: PanelEvent<DuelTeamUI>): void {
        const lord = LordProxy.instance;
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnReset0") this.setTeam("duelMain", [], "AUDIO_CANCEL");
        else if (nameType === "btnReset1") this.setTeam("duelFu", [], "AUDIO_CANCEL");
        else if (nameType === "selectMain") this.chooseTeam("duelMain", lord.duelFu, DuelText.CHOOSE_MAIN);
        else if (nameType === "selectFu") this.chooseTeam("duelFu", lord.duelMain, DuelText.CHOOSE_SECOND);
    }

    /** Offers the heroes who are not in the other team. */
    private chooseTeam(team: "duelMain" | "duelFu", other: readonly number[], textID: TextID): void {
        // The other team is a list of hero ids. If it holds 3 and 7, those two heroes are left
        // out, which keeps a hero from standing in both teams.
        const heroes = LordProxy.instance.vo.hero.sortList.filter(({ roleInfo }) => !other.includes(roleInfo.id));
        this.choose.initilize(heroes, TEAM, textID, chosen => this.setTeam(team, chosen, "AUDIO_CONFIRM"));
    }

    private setTeam(team: "duelMain" | "duelFu", heroes: readonly HeroGameVO[], sound: string): void {
        // The model has to change before the refresh, which reads the teams back from LordProxy.
        LordProxy.instance.setTeam(team, heroes);
        this._ui.refresh();
        this.changed = true;
        SoundManager.audio.play(sound);
    }

    override destroy(): void {
        super.destroy();
        // The chooser belongs to this panel and is created with it, so it is destroyed with it
        // too.
        this.choose.destroy();
    }
}
