import type { DialogData } from "../../config/DialogData";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import { Ease } from "../../engine/Ease";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { escapeText } from "../../engine/markup";
import { Tween } from "../../engine/Tween";
import { StoreProxy } from "../../net/store/StoreProxy";

/** The player speaks under the name that he chose. */
const LORD = "主公";

export class DialogUI extends LayoutEUI {
    declare readonly btnSkip: Box;
    declare readonly group: Box;
    declare readonly groupIcon: Box;
    declare readonly imgIcon: Image;
    declare readonly txtDialog: Label;

    constructor() {
        super("DIALOG_UI");
        const next = new MovieClip(AssetDict.getAni("SEQ_DIALOG_NEXT"));
        next.position.set(810, 70);
        this.group.addChild(next);
        next.play();
        this.initDisplayTouch([this.btnSkip]);
    }

    /** The speaker comes in from his side, his words from below. */
    showData({ id, name, content, left, isFilp }: DialogData): void {
        const { imgIcon, group, groupIcon } = this;
        imgIcon.source = `${id}_png`;
        imgIcon.scale.x = isFilp ? -1 : 1;
        const speaker = (name === LORD && escapeText(StoreProxy.instance.store.nickname)) || name;
        this.txtDialog.textFlow = `${TxtUtils.setColor(`${speaker}：`, Ink.gold)}<br>${content}`;
        for (const part of [group, groupIcon]) Tween.removeTweens(part);
        group.y = 540;
        Tween.get(group).to({ y: 395 }, 300, Ease.backOut);
        groupIcon.x = left ? -70 : 960;
        Tween.get(groupIcon).to({ x: left ? 80 : 810 }, 300, Ease.backOut);
    }
}
