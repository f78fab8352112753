/*
 * Shows a quiz question with up to four answers and reports the chosen one. The four slots are
 * built once and refilled by showQuestion for each question. The visibility of groupSec doubles as
 * the state of the question: the panel shows it when the countdown starts, and choose rejects taps
 * while it is hidden. An accepted tap leaves as a "selectItem" event that carries the slot.
 */
import type { Szqr_Infor_VO } from "../../config/campaign/Szqr_Infor_VO";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { LordProxy } from "../../model/lord/LordProxy";
import { LobbyText } from "../LobbyText";
import { SzqrGameItem } from "./SzqrGameItem";

const STEP = 63;

export class SzqrGameUI extends LayoutEUI {
    declare readonly groupTop: Box;
    declare readonly groupMain: Box;
    declare readonly groupSec: Box;
    declare readonly txtSec: Label;
    declare readonly imgIcon: Image;
    declare readonly txtQuestion: Label;
    declare readonly groupItem: Box;
    declare readonly btnNext: Button;
    /**
     * The slots are added to groupItem right after the super constructor returns, so the layout
     * has to have supplied that group by then.
     */
    private readonly slots = [0, 1, 2, 3].map(() => this.addSlot());

    constructor() {
        super("SZQR_GAME_UI");
        this.initBtnTouch([this.btnNext]);
    }

    private addSlot(): SzqrGameItem {
        const slot = new SzqrGameItem();
        slot.on("pointertap", () => this.choose(slot));
        return this.groupItem.addChild(slot);
    }

    initilize(): void {
        this.hideGroups();
    }

    /** Moves question and answers off the screen. */
    hideGroups(): void {
        this.groupTop.y = -100;
        this.groupMain.y = 540;
    }

    /** One of the lord's heroes asks. */
    showQuestion(number: number, { question, list }: Szqr_Infor_VO): void {
        this.groupSec.visible = this.btnNext.visible = false;
        const heroes = LordProxy.instance.vo.hero.list;
        // Without heroes there is no speaker, and the question is shown without a name in front.
        const role = heroes.length ? ArrayUtils.randomOne(heroes).roleInfo : null;
        this.imgIcon.source = role?.icon ?? "";
        this.txtQuestion.text = (role ? `${role.name}：\n` : "") + Lang.load(LobbyText.QUESTION, null, number) + question;
        const answers = ArrayUtils.randomSort(list);
        this.slots.forEach((slot, i) => {
            // With three answers the slots stand at 0, 63 and 126, and the fourth is hidden and
            // given null.
            slot.visible = i < answers.length;
            slot.y = slot.visible ? STEP * i : 0;
            slot.initData(answers[i] ?? null);
        });
    }

    showRight(): void {
        // Hidden slots hold no answer to this question and are passed over.
        const right = this.slots.find(slot => slot.visible && slot.isRight);
        if (right) right.txtResult.visible = true;
    }

    /** Accepts an answer only while the time is running. */
    private choose(slot: SzqrGameItem): void {
        if (!this.groupSec.visible) return;
        // Closed before the event goes out, so that a second tap cannot choose another answer.
        this.groupSec.visible = false;
        slot.setChoose();
        EventManager.dispatchPanelEvent(this, "selectItem", slot);
    }
}
