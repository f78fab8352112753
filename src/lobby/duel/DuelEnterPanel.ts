import { CommonText } from "../../config/CommonText";
import { Countdown } from "../../config/ids/Countdown";
import { Counter } from "../../config/ids/Counter";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { Location } from "../../core/scene/Location";
import { SceneManager } from "../../core/scene/SceneManager";
import { DuelProxy } from "../../model/duel/DuelProxy";
import type { DuelRivalVO } from "../../model/duel/DuelRivalVO";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { ask } from "../../net/ask";
import { Get_Player_Lord_Req } from "../../net/req/rank/Get_Player_Lord_Req";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { readLord } from "../readLord";
import { ADuelWindow } from "./ADuelWindow";
import { DuelEnterUI } from "./DuelEnterUI";
import { DuelText } from "./DuelText";

const FULL = 10;

/** Shows whom the player is about to fight, and for how much. */
export class DuelEnterPanel extends ADuelWindow<DuelEnterUI> {
    protected override readonly view = DuelEnterUI;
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

    override onPanel({ nameType }: PanelEvent<DuelEnterUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnEnter") this.checkEnter();
    }

    private checkEnter(): void {
        if (this.rival.isFinish) return;
        if (DuelProxy.instance.isLockTime) EffectManager.addPopLang(DuelText.HOURS);
        else if (MarkProxy.instance.row(Counter.DUEL_ENTRIES).isFinish) EffectManager.addPopLang(CommonText.NO_TRIES_LEFT);
        else if (DuelProxy.instance.concatTeam.length < FULL)
            PromptFrame.instance.create(Lang.load(DuelText.ASK_INCOMPLETE), this.enter, this);
        else void this.enter();
    }

    /** The entry is paid when the fight begins. */
    private async enter(): Promise<void> {
        const { rival } = this;
        if (!rival.lordVO) {
            const answer = await ask(this.request, rival.uid);
            if (!answer) return;
            rival.lordVO = readLord(
                answer[0],
                [...rival.teamMain, ...rival.teamFu].map(({ id }) => id),
            );
            if (!rival.lordVO) return this.replace();
        }
        await SceneManager.instance.enterBattle(Location.DUEL, rival, () => MarkProxy.instance.addValue(Counter.DUEL_ENTRIES));
    }

    /** A rival whom nobody can fight is replaced by another. */
    private replace(): void {
        const { list } = DuelProxy.instance;
        DuelProxy.instance.list = list.filter(one => one !== this.rival);
        this.close();
        EventManager.dispatchEvent(EventName.REFRESH_TIME, Countdown.DUEL_RIVALS);
    }
}
