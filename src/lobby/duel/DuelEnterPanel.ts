/*
 * Lets the player confirm a fight against one rival and then starts it. initilize stores the rival
 * and opens the window; the enter button runs checkEnter, which refuses, asks or goes on to enter.
 * There the rival's heroes are requested if need be, and the battle scene takes over. The loaded
 * lordVO stays on the rival object, so another try with the same object skips the request.
 */
import { CommonText } from "../../config/CommonText";
import { Counter } from "../../config/ids/Counter";
import { Lang } from "../../config/Lang";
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

/** Shows whom the player is about to fight, and for how much. */
export class DuelEnterPanel extends ADuelWindow<DuelEnterUI> {
    protected override readonly view = DuelEnterUI;
    protected override readonly daily = true;
    private rival!: DuelRivalVO;
    private readonly request = new Get_Player_Lord_Req();

    constructor() {
        super();
        this.sound_show = "AUDIO_DONGDONG";
    }

    initilize(rival: DuelRivalVO): void {
        // Must be set before show, which passes it to the view.
        this.rival = rival;
        this.show();
    }

    /** Rivals change daily, so the window closes. */
    protected override async enterDay(): Promise<boolean> {
        this.close();
        return false;
    }

    override show(): void {
        super.show();
        this._ui.initilize(this.rival);
    }

    override onPanel({ nameType }: PanelEvent<DuelEnterUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnEnter") this.checkEnter();
    }

    private checkEnter(): void {
        if (this.rival.isFinish) return;
        // The order decides which single message appears: closing hours, then used-up tries, then
        // the question about an incomplete team, which the player may still accept.
        if (DuelProxy.instance.isLockTime) EffectManager.addPopLang(DuelText.HOURS);
        else if (MarkProxy.instance.row(Counter.DUEL_ENTRIES).isFinish) EffectManager.addPopLang(CommonText.NO_TRIES_LEFT);
        else if (DuelProxy.instance.isShort) PromptFrame.instance.create(Lang.load(DuelText.ASK_INCOMPLETE), this.enter, this);
        else void this.enter();
    }

    /** Loads the rival's heroes; the entry is paid only when the battle starts. */
    private async enter(): Promise<void> {
        const { rival } = this;
        if (!rival.lordVO) {
            const answer = await ask(this.request, rival.uid);
            // Without an answer the window stays open and the rival is unchanged, so the button
            // can be pressed again.
            if (!answer) return;
            // The ids go in with the main team first and the second team after it.
            rival.lordVO = readLord(
                answer[0],
                [...rival.teamMain, ...rival.teamFu].map(({ id }) => id),
            );
            if (!rival.lordVO) {
                // No lord could be read from the answer, so no battle starts: the window closes
                // and the rival is handed to the proxy to be replaced.
                this.close();
                DuelProxy.instance.replace(rival);
                return;
            }
        }
        await SceneManager.instance.enterBattle(Location.DUEL, rival, () => MarkProxy.instance.addValue(Counter.DUEL_ENTRIES));
    }
}
