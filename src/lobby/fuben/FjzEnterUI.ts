/*
 * Shows the ambush level the player has reached, with its waves, rewards, preview and energy cost.
 * `initilize` picks the level into `info`, and everything after it, including the panel's battle
 * calls, depends on that choice. `showEnergy` stands apart so that a change of goods can update
 * the cost alone, without rebuilding rewards and preview.
 */
import { CommonText } from "../../config/CommonText";
import { ConfigGame } from "../../config/ConfigGame";
import type { Fjz_Infor_VO } from "../../config/campaign/Fjz_Infor_VO";
import { Dungeon } from "../../config/ids/Dungeon";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { RewardGroup } from "../../ui/items/RewardGroup";
import { FjzPreview } from "./FjzPreview";
import { FubenText } from "./FubenText";

export class FjzEnterUI extends LayoutEUI {
    declare readonly txtEnergy: Label;
    declare readonly txtCur: Label;
    declare readonly txtWave: Label;
    declare readonly imgPreview: Image;
    declare readonly groupEnter: Box;
    declare readonly groupVersion: Box;
    declare readonly btnEnter: Box;
    declare readonly btnHelp: Image;
    declare readonly btnClose: Image;
    /** The level shown. */
    info!: Fjz_Infor_VO;
    private readonly rewards: RewardGroup;
    private readonly preview = new FjzPreview();
    private readonly vo = FubenProxy.instance.getVO(Dungeon.FJZ);

    constructor() {
        super("FJZ_ENTER_UI");
        this.rewards = new RewardGroup(4, 0, 366, 75, 0.75, true, this);
        // A position counts from the parent, so the preview matches the image's place only because
        // it joins the same parent on the next line.
        this.preview.position.copyFrom(this.imgPreview.position);
        this.imgPreview.parent!.addChild(this.preview);
        this.initDisplayTouch([this.btnEnter, this.btnHelp, this.btnClose]);
    }

    initilize(): void {
        const levels = ConfigGame.instance.dict.fuben_fjz;
        const { cur } = this.vo;
        // Past the end, the last level stays on show: with ids 1 to 10 and `cur` at 11, `find`
        // gives nothing and level 10 is taken. An empty table would leave `info` undefined and
        // fail on the next line.
        this.info = levels.find(({ id }) => id === cur.v) ?? levels[levels.length - 1];
        this.txtCur.text = Lang.load(CommonText.STAGE, null, this.info.id);
        this.txtWave.text = Lang.load(FubenText.WAVES, null, this.info.waveArr.length);
        this.rewards.show(this.info.rewardArr);
        // Exactly one of the two groups is visible, so a level without `isVersion` shows the other
        // group in place of the entry.
        this.groupEnter.visible = this.info.isVersion;
        this.groupVersion.visible = !this.info.isVersion;
        this.preview.show(this.info);
        this.showEnergy();
    }

    showEnergy(): void {
        const { needEnergy } = this.vo;
        this.txtEnergy.text = `×${needEnergy}`;
        // Having exactly the needed amount is enough: with a cost of 5, 5 energy shows the good
        // colour and 4 the bad one.
        this.txtEnergy.textColor = LordProxy.instance.curEnergy.v >= needEnergy ? Ink.good : Ink.bad;
    }
}
