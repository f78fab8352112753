/*
 * Shows the dig in one of three groups: the start with its costs, the running dig with its time,
 * or the chest. `refresh` picks the group from the status and time in `DigProxy` and has to be
 * called after each change of state. `update` only rewrites the remaining time, and `open` plays
 * the chest's animation. The view changes nothing in the model itself.
 */
import { DefineData } from "../../config/DefineData";
import { GoodUse } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { ClipData } from "../../engine/ClipData";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { GoodProxy } from "../../model/good/GoodProxy";
import { DigProxy } from "../../model/town/DigProxy";
import { digPrice } from "../../model/town/digTreasure";
import { BaseGoodItem } from "../../ui/items/BaseGoodItem";
import { NeedGroup } from "../../ui/items/NeedGroup";
import { HelpTip } from "../../ui/tips/HelpTip";
import { DigText } from "./DigText";

/** The pieces of a treasure map. */
const PIECES = 5;

/** The dig: what it takes, how long it still goes on, or the chest that was found. */
export class DigUI extends LayoutEUI {
    declare readonly btnHelp: Image;
    declare readonly groupMain: Box;
    declare readonly groupProcess: Box;
    declare readonly groupResult: Box;
    declare readonly groupTip: Box;
    declare readonly btnOK: Button;
    declare readonly btnOpen: Button;
    declare readonly btnSpeed: Image;
    declare readonly txtTime: Label;
    declare readonly txtSpeed: Label;
    readonly box = new MovieClip();
    private readonly digger = new MovieClip(AssetDict.getAni("SEQ_DIGGING_TIP"));
    private readonly pieces: BaseGoodItem[];
    private readonly needs: NeedGroup;

    constructor() {
        super("DIG_UI");
        HelpTip.create(this.btnHelp, Lang.load(DigText.HELP));
        // Takes the first five map pieces; if fewer were configured, fewer items would be built.
        this.pieces = GoodProxy.instance
            .getInfoByType(GoodUse.MAP_PIECE)
            .slice(0, PIECES)
            .map((good, i) => {
                const item = new BaseGoodItem();
                item.showInfo(good);
                // The pieces stand in a row 110 apart, at 170, 280, 390, 500 and 610.
                item.position.set(170 + 110 * i, 60);
                return this.groupMain.addChild(item);
            });
        this.needs = new NeedGroup(2, 340, 200, 100, 1, false, this.groupMain);
        this.digger.position.set(139, 30);
        this.digger.scale.set(1.6);
        this.groupTip.addChild(this.digger);
        this.box.position.set(430, 200);
        this.groupResult.addChild(this.box);
        this.initBtnTouch([this.btnOK, this.btnOpen]);
        this.initDisplayTouch([this.btnSpeed]);
    }

    refresh(): void {
        const { time, status } = DigProxy.instance;
        // Exactly one group becomes visible. Status 0 shows the start, status 1 with 300 left the
        // running dig, and status 1 with no time left the chest.
        const isDigging = status.v > 0 && time.v > 0;
        this.groupMain.visible = status.v <= 0;
        this.groupProcess.visible = isDigging;
        this.groupResult.visible = status.v > 0 && !isDigging;
        // Both clips are stopped first, so that neither goes on playing in a group that is now
        // hidden.
        this.digger.stop();
        this.box.stop();
        if (this.groupMain.visible) this.showMain();
        else if (isDigging) {
            this.digger.play();
            this.txtSpeed.text = Lang.load(DigText.HURRY_PRICE, null, digPrice());
            // Writes the time at once, so no old text is seen until the next update.
            this.update();
        } else {
            // `DigPanel` hides this button when a chest is opened, so it has to be brought back
            // for the next one.
            this.btnOpen.visible = true;
            this.box.clip = boxClip("empty");
        }
    }

    /**
     * Does nothing unless the dig is running. It does not switch to the chest when the time runs
     * out; that takes a `refresh`.
     */
    update(): void {
        if (this.groupProcess.visible)
            this.txtTime.text = Lang.load(DigText.TIME_LEFT, null, TxtUtils.convertTime(DigProxy.instance.time.v));
    }

    /**
     * The closed box is a different clip, so the clip has to be exchanged before it plays.
     */
    open(): void {
        this.box.clip = boxClip("reward");
        this.box.play(1);
    }

    /**
     * The counts are read afresh each time, and a piece the player lacks is written in the warning
     * colour. `info` is set for every piece, since the constructor gave each its good.
     */
    private showMain(): void {
        for (const piece of this.pieces) {
            const count = GoodProxy.instance.getNum(piece.info!.id);
            piece.showNum(TxtUtils.setColor(`×${count}`, count ? Ink.plain : Ink.bad));
        }
        this.needs.show(DefineData.DIG_START_NEED);
    }
}

/**
 * Gives null when the animation or the named clip is not there. It stands below the class because
 * methods reach it only when they are called, after the module has loaded.
 */
const boxClip = (name: string): ClipData | null => AssetDict.getFac("SEQ_DIG_BOX")?.clip(name) ?? null;
