/*
 * Shows one answer with a mark for right or wrong and a sign that it was chosen. The mark is
 * prepared with the answer but hidden, and nothing in this class reveals it.
 */
import type { AnswerData } from "../../config/town/AnswerData";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";

/** An answer to choose. */
export class SzqrGameItem extends LayoutEUI {
    declare readonly txtAnswer: Label;
    declare readonly txtResult: Label;
    declare readonly imgChoose: Image;
    data: AnswerData | null = null;

    constructor() {
        super("SZQR_GAME_ITEM");
        this.eventMode = "static";
    }

    initData(answer: AnswerData | null): void {
        this.data = answer;
        this.txtAnswer.text = answer?.str ?? "";
        this.txtResult.text = this.isRight ? "✔" : "❌";
        this.txtResult.textColor = this.isRight ? Ink.good : Ink.lack;
        this.txtResult.visible = this.imgChoose.visible = false;
    }

    get isRight(): boolean {
        // The right answer is known by the index in its data, not by its place on the screen.
        // Without data the comparison fails, so an empty item counts as wrong.
        return this.data?.index === 0;
    }

    setChoose(): void {
        this.imgChoose.visible = true;
    }
}
