import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { DuelProxy } from "../../model/duel/DuelProxy";
import type { DuelRivalVO } from "../../model/duel/DuelRivalVO";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { ask } from "../../net/ask";
import { Get_Player_Lord_Req } from "../../net/req/rank/Get_Player_Lord_Req";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { enterBattle } from "../fuben/enterBattle";
import { ADuelWindow } from "./ADuelWindow";
import { DuelEnterUI } from "./DuelEnterUI";
import { DUEL_MARKS } from "./duelIds";
import { readLord } from "./readLord";

const BATTLE = 3;
const FULL = 10;

/** Shows whom the player is about to fight, and for how much. */
export class DuelEnterPanel extends ADuelWindow {
    private _ui!: DuelEnterUI;
    private rival!: DuelRivalVO;
    private readonly request = new Get_Player_Lord_Req();

    constructor() {
        super();
        this.sound_show = "AUDIO_DONGDONG";
    }

    initilize(rival: DuelRivalVO): void {
        this.rival = rival;
        this.show();
        this._ui.initilize(rival);
    }

    override layout(): void {
        super.layout();
        this._ui = new DuelEnterUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnEnter") this.checkEnter();
    }

    private checkEnter(): void {
        if (this.rival.isFinish) return;
        if (DuelProxy.instance.isLockTime) EffectManager.addPopLang(451);
        else if (MarkProxy.instance.getVO(DUEL_MARKS.entries)!.isFinish) EffectManager.addPopLang(137);
        else if (DuelProxy.instance.concatTeam.length < FULL) PromptFrame.instance.create(Lang.load(459), this.enter, this);
        else void this.enter();
    }

    /** The entry is paid when the fight begins. */
    private async enter(): Promise<void> {
        const { rival } = this;
        if (!rival.lordVO) {
            const answer = await ask(this.request, rival.uid);
            if (!answer) return;
            rival.lordVO = readLord(answer[0]);
        }
        await enterBattle(BATTLE, rival, () => MarkProxy.instance.addValue(DUEL_MARKS.entries));
    }
}
