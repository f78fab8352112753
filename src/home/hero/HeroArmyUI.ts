/*
 * Shows an army, its trainings in a row and the details of the chosen one. initilize takes the
 * army, picks a training, fills the row and the fixed texts, and calls refresh. A choice in the
 * row sets curTrain and calls refresh again. The panel reads armyVO and curTrain back when it
 * resets or trains, then calls refresh and refreshList to show the result.
 */
import { Att, BASIC_ATTS, BLOW_ATTS } from "../../config/ids/Att";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { ListScroller } from "../../core/comp/ListScroller";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import type { ArmyGameVO } from "../../model/army/ArmyGameVO";
import type { TrainVO } from "../../model/army/TrainVO";
import { AttUtils } from "../../model/hero/AttUtils";
import { NeedGroup } from "../../ui/items/NeedGroup";
import { HelpTip } from "../../ui/tips/HelpTip";
import { HeroArmyItem } from "./HeroArmyItem";
import { HeroText } from "./HeroText";

/** A troop, what it is worth and what it can be taught. */
export class HeroArmyUI extends LayoutEUI {
    declare readonly btnHelp: Image;
    declare readonly btnReset: Image;
    declare readonly btnClose: Image;
    declare readonly btnTrain: Button;
    declare readonly groupNeed: Box;
    declare readonly groupMax: Box;
    declare readonly txtName: Label;
    declare readonly txtDes: Label;
    declare readonly txtPoint: Label;
    declare readonly txtSkill: Label;
    declare readonly txtAtt0: Label;
    declare readonly txtAtt1: Label;
    declare readonly txtNeed: Label;

    armyVO!: ArmyGameVO;
    curTrain!: TrainVO;
    private readonly need: NeedGroup;
    private readonly figure = new MovieClip();
    private readonly scroll = new ListScroller<TrainVO>();

    constructor() {
        super("HERO_ARMY_UI");
        this.label = "HeroArmyUI";
        HelpTip.create(this.btnHelp, Lang.load(HeroText.ARMY_HELP));
        this.need = new NeedGroup(4, 0, 0, 93, 1, true, this.groupNeed);
        this.figure.position.set(208, 194);
        // The constant stands below the class. That works because the constructor runs after the
        // whole module has been evaluated.
        this.figure.scale.set(FIGURE_SCALE);
        // The figure takes no pointer events, so it cannot catch taps meant for what lies beneath
        // it.
        this.figure.eventMode = "none";
        this.addChild(this.figure);
        this.scroll.setPosition(445, 157, 460, 80);
        // The row moves sideways only.
        this.scroll.scrollPolicyV = "off";
        this.scroll.setRender(HeroArmyItem, { kind: "horizontal", gap: 10 });
        this.scroll.list.on("change", this.choose, this);
        this.addChild(this.scroll);
        this.initDisplayTouch([this.btnReset, this.btnClose]);
        this.initBtnTouch([this.btnTrain]);
    }

    initilize(army: ArmyGameVO): void {
        const { baseInfo, trainArr, owner } = army;
        this.armyVO = army;
        // Selects the first training that is affordable, as the skills at the top are too expensive for new heroes.
        const first = Math.max(
            0,
            trainArr.findIndex(train => train.canUpgrade),
        );
        // When nothing can be upgraded, findIndex gives -1 and Math.max turns it into 0, so the
        // first training is chosen. If the trainings at 0 and 1 are out of reach and the one at 2
        // is not, first is 2.
        this.curTrain = trainArr[first];
        this.scroll.dataList = trainArr;
        this.scroll.reset();
        // Set after the new list is in place, so that the index refers to it and the marked item
        // is the same training as curTrain.
        this.scroll.list.selectedIndex = first;
        this.txtName.text = `（${owner.roleInfo.name}）\nLv${owner.level.v}${baseInfo.name}`;
        this.txtDes.text = baseInfo.des;
        this.figure.clip = AssetDict.getRoleFrame(baseInfo.skinID, "stand0");
        this.figure.play();
        // Comes last, as it reads both armyVO and curTrain.
        this.refresh();
    }

    refresh(): void {
        const { armyVO: army, curTrain: train } = this;
        const { curDot } = army.owner;
        // The points belong to the hero who owns the army, so all its trainings draw on the same
        // number.
        this.txtPoint.text = Lang.load(HeroText.TRAIN_POINTS) + curDot.v;
        this.txtSkill.textFlow = train.des;
        this.txtAtt0.text = `${this.kind}\n${AttUtils.lines(army, [...BASIC_ATTS, Att.SPEED, Att.ROF])}`;
        this.txtAtt1.text = AttUtils.lines(army, [Att.MISS, ...BLOW_ATTS]);

        // A training at its highest level shows groupMax in place of the button and the points
        // needed.
        const isMax = train.level.v >= train.maxLevel;
        // Having exactly the points needed is enough: 5 points pay for a training that needs 5.
        const enough = curDot.v >= train.needDot;
        this.groupMax.visible = isMax;
        this.txtNeed.visible = this.btnTrain.visible = !isMax;
        this.need.show(train.needList);
        this.txtNeed.textFlow = Lang.load(HeroText.POINTS_NEEDED, enough ? Ink.good : Ink.lack, train.needDot);
        // The gray is a hint and does not block the tap; the panel answers it with a message about
        // the points.
        FilterUtils.gray(this.btnTrain, !enough);
    }

    refreshList(): void {
        // Redraws the items from the trainings they already have. The list is not replaced, so
        // this suits changes within the trainings but not another army.
        this.scroll.refresh(true);
    }

    /** The kind of troop and its preferred target. */
    private get kind(): string {
        const { type, favour } = this.armyVO.baseInfo;
        const kind = Lang.load(HeroText.UNIT_TYPE) + Lang.UNIT_NAME[type];
        // A favour of 0 or less stands for no preferred target, and the second line is left out.
        if (favour <= 0) return kind;
        // The number has two meanings. From 1 to 3 it is a kind of unit counted from 1, so 2 reads
        // UNIT_NAME[1]; above 3 it is the id of a role, so 7 reads the name in role row 7.
        return `${kind}\n${Lang.load(HeroText.COUNTERS)}${favour <= 3 ? Lang.UNIT_NAME[favour - 1] : row("role", favour).name}`;
    }

    private choose({ item }: { item: TrainVO }): void {
        // Set before refresh, which draws whatever curTrain holds.
        this.curTrain = item;
        this.refresh();
        SoundManager.audio.play("AUDIO_TAB");
    }
}

/** How much larger than in battle the soldier is shown. */
const FIGURE_SCALE = 1.4;
