/*
 * Runs one round of the quiz, from the help frame to the reward. Confirming the help calls start,
 * and a question then passes through startQuestion and startAnswer to one of two outcomes:
 * checkResult for a chosen answer, or onTimeout. Both lead to checkNext, a wrong or missed answer
 * by way of handleFail and showRight. checkNext either offers the next question or grants the drop
 * for the score. One timer serves both the countdown and the pause after a failure, while score,
 * number and pool carry the round from question to question.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { Szqr_Infor_VO } from "../../config/campaign/Szqr_Infor_VO";
import { Dungeon } from "../../config/ids/Dungeon";
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { CenterPanel } from "../../core/panel/CenterPanel";
import { SaveMark } from "../../core/scene/SaveMark";
import { SceneManager } from "../../core/scene/SceneManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { GapTimer } from "../../core/timer/GapTimer";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { Ease } from "../../engine/Ease";
import { Ink } from "../../engine/inks";
import { Tween } from "../../engine/Tween";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { grant } from "../../model/good/grant";
import type { RewardVO } from "../../model/good/RewardVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { LobbyText } from "../LobbyText";
import type { SzqrEnterPanel } from "./SzqrEnterPanel";
import type { SzqrGameItem } from "./SzqrGameItem";
import { SzqrGameUI } from "./SzqrGameUI";

const QUESTIONS = 10;
const SECONDS = 15;
const SLIDE = 300;

/** Ten questions, fifteen seconds each. */
export class SzqrGamePanel extends CenterPanel<SzqrGameUI> {
    protected override readonly view = SzqrGameUI;
    private readonly quiz = FubenProxy.instance.getVO(Dungeon.SZQR);
    private readonly timer = new GapTimer(2);
    private score = 0;
    private number = 0;
    private pool: Szqr_Infor_VO[] = [];
    private rewards: RewardVO[] = [];

    constructor(private readonly parent: SzqrEnterPanel) {
        super(true, 1, "UI_SCREEN_BG4_jpg");
        this.open_frame_hide = true;
    }

    override show(): void {
        super.show();
        SaveMark.instance.isHalfway = true;
        this._ui.initilize();
        ConfirmFrame.instance.create(Lang.load(LobbyText.QUIZ_HELP), this.start, this, false, "AUDIO_CONFIRM", true, 0);
        SoundManager.music.play("BGM_ANSWER");
    }

    override onPanel({ nameType, data }: PanelEvent<SzqrGameUI, SzqrGameItem>): void {
        if (nameType === "selectItem") this.checkResult(data);
        else if (nameType === "btnNext") {
            this.number++;
            this.startQuestion();
        }
    }

    start(): void {
        this.score = this.number = 0;
        // startQuestion draws from a copy, so the draws leave the config table as it is for
        // another round.
        this.pool = [...ConfigGame.instance.dict.fuben_szqr];
        this.startQuestion();
    }

    startQuestion(): void {
        const { groupTop, groupMain } = this._ui;
        this._ui.showQuestion(this.number + 1, ArrayUtils.randomOne(this.pool, true));
        this._ui.hideGroups();
        Tween.get(groupTop).to({ y: 24 }, SLIDE, Ease.backOut);
        // The countdown starts when the slide ends, so no answering time is lost while the answers
        // move in.
        Tween.get(groupMain)
            .to({ y: 132 }, SLIDE, Ease.backOut)
            .call(() => this.startAnswer());
        SoundManager.audio.play("AUDIO_CONFIRM");
    }

    startAnswer(): void {
        // SzqrGameUI takes an answer while this group is visible, so showing it opens the
        // question.
        this._ui.groupSec.visible = true;
        this.timer.startNow(1, SECONDS, this.showCount, this.onTimeout, this);
    }

    showCount(): void {
        // Rounds up: with 14.2 left it shows 15, and 0 appears when nothing is left.
        this._ui.txtSec.text = String(Math.ceil(this.timer.leftTime));
    }

    onTimeout(): void {
        EffectManager.addPopLang(LobbyText.QUIZ_TIME_UP);
        // Hiding the group makes the UI ignore later taps, which would otherwise settle the same
        // question again.
        this._ui.groupSec.visible = false;
        this.handleFail();
    }

    checkResult(item: SzqrGameItem): void {
        // Without this, the countdown would run on into onTimeout and settle an answered question
        // a second time.
        this.timer.stop();
        item.txtResult.visible = true;
        if (!item.isRight) {
            this.handleFail();
            return;
        }
        this.score++;
        SoundManager.audio.play("AUDIO_SUCCESS");
        void this.checkNext();
    }

    private handleFail(): void {
        SoundManager.audio.play("AUDIO_LOST");
        // The countdown is over by now, so its timer can be reused for the pause before the right
        // answer appears.
        this.timer.start(1, 1, null, this.showRight, this);
    }

    private showRight(): void {
        this._ui.showRight();
        void this.checkNext();
    }

    /** After the last question the drop is granted and saved before anybody sees it. */
    async checkNext(): Promise<void> {
        // The number counts from 0: 0 to 8 lead to another question, while 9, shown as question
        // 10, ends the round.
        if (this.number < QUESTIONS - 1) {
            this._ui.btnNext.visible = true;
            return;
        }
        this.rewards = grant(this.quiz.getDropID(this.dropIndex));
        SaveMark.instance.isHalfway = false;
        await StoreProxy.instance.saveAwait();
        // The panel may have closed during the save. The drop has been granted by then, and just
        // the frames that announce it are skipped.
        if (!this.isOpen) return;
        const text = this.score ? Lang.load(LobbyText.QUIZ_RESULT, Ink.good, this.score) : Lang.load(LobbyText.QUIZ_NONE_RIGHT);
        ConfirmFrame.instance.create(text, this.showReward, this, false, null);
    }

    get dropIndex(): number {
        return this.quiz.getDropIndex(this.score);
    }

    showReward(): void {
        this.close();
        this.parent.show();
        RewardGetFrame.instance.create(this.rewards);
        SceneManager.instance.cur?.playBGM();
    }

    override destroy(): void {
        super.destroy();
        this.timer.destroy();
        // New arrays replace the old ones, so a reward list already handed to RewardGetFrame is
        // not emptied.
        this.pool = [];
        this.rewards = [];
    }
}
