/*
 * Shows the list of the lord's pets and, beside it, the figure, souls, stars and figures of the
 * selected one. The selection lives in vo: showPet sets it, and the refresh methods read it, so
 * they need a showPet before them. Taps on buttons and souls leave as panel events, while a choice
 * in the list is handled here. Without pets the groups with details are hidden and a notice stands
 * in their place.
 */
import { DefineData } from "../../config/DefineData";
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { ListScroller } from "../../core/comp/ListScroller";
import { EventManager } from "../../core/EventManager";
import { Layers } from "../../core/Layers";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { tapOnce } from "../../engine/SecondTap";
import { HeroSkinMC } from "../../home/hero/HeroSkinMC";
import { LordProxy } from "../../model/lord/LordProxy";
import { flairsOf } from "../../model/pet/flairsOf";
import type { PetGameVO } from "../../model/pet/PetGameVO";
import { HelpTip } from "../../ui/tips/HelpTip";
import { PetMenuItem } from "./PetMenuItem";
import { PetSoulItem } from "./PetSoulItem";
import { PetText } from "./PetText";

/** Positions of the souls, on both sides of the pet. */
const SOULS = [0, 1, 2, 3].map(i => [i % 2 ? 300 : 12, i < 2 ? 50 : 124]);
/**
 * The figure's position within groupMid.
 */
const FEET = { x: 188, y: 184 };
const FIGURE_SCALE = 1.8;
/**
 * At this number of stars the button for more disappears.
 */
const TOP_STAR = 10;
/** x of the row of stars, with and without the button beside it. */
const STARS_X = { withButton: 64, alone: 88 };

/** All pets, and everything about the selected one. */
export class PetUI extends LayoutEUI {
    /** The view of the open pet window, whose pet the pages work on. */
    static get shown(): PetUI | null {
        // Null is a possible answer, so callers must check it before they use the pet.
        return Layers.getUI("PetUI", true) as PetUI | null;
    }

    declare readonly btnClose: Image;
    declare readonly btnHelp: Image;
    declare readonly btnLock: Image;
    declare readonly btnFirst: Image;
    declare readonly btnHatch: Image;
    declare readonly btnAltar: Image;
    declare readonly btnSkill: Image;
    declare readonly btnTalent: Image;
    declare readonly btnStar: Image;
    declare readonly btnLevel: Image;
    declare readonly btnGrow: Image;
    declare readonly btnFlair: Image;
    declare readonly btnLatent: Image;
    declare readonly btnDetail: Image;
    declare readonly btnFree: Button;
    declare readonly btnBattle: Button;
    declare readonly btnRest: Button;
    declare readonly groupNone: Box;
    declare readonly groupLeft: Box;
    declare readonly groupMid: Box;
    declare readonly groupRight: Box;
    declare readonly groupTop: Box;
    declare readonly groupStar: Box;
    declare readonly txtNum: Label;
    declare readonly txtAltar: Label;
    declare readonly txtSkillName: Label;
    declare readonly txtSkill: Label;
    declare readonly txtTalent: Label;
    declare readonly txtBR: Label;
    declare readonly txtLevel: Label;
    declare readonly txtGrow: Label;
    declare readonly txtQuality: Label;
    declare readonly txtNature: Label;
    declare readonly txtFlair: Label;
    declare readonly txtLatent: Label;

    /** The selected pet; none only while the lord has none. */
    vo!: PetGameVO;
    private readonly scroll = new ListScroller<PetGameVO>();
    private readonly figure = new HeroSkinMC();
    private readonly souls: PetSoulItem[];

    constructor() {
        super("PET_UI", true);
        // The same string that the getter shown passes to Layers.getUI.
        this.label = "PetUI";
        HelpTip.create(this.btnHelp, Lang.load(PetText.HELP));
        this.figure.position.set(FEET.x, FEET.y);
        this.figure.scale.set(FIGURE_SCALE);
        // Index 0 puts the figure behind the other children of the group, so the souls added below
        // are drawn over it.
        this.groupMid.addChildAt(this.figure, 0);
        // Even indexes stand on the left and odd ones on the right, two rows deep: 0 is at (12,
        // 50), 1 at (300, 50), 2 at (12, 124) and 3 at (300, 124).
        this.souls = SOULS.map(([x, y], index) => {
            const soul = new PetSoulItem(index);
            soul.position.set(x, y);
            // The event carries the index of the soul, not the soul itself.
            soul.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectSoul", index));
            return this.groupMid.addChild(soul);
        });

        this.scroll.setPosition(8, 36, 194, 354);
        this.scroll.setRender(PetMenuItem, { kind: "vertical", gap: 5 });
        this.scroll.list.on("change", this.choosePet, this);
        this.groupLeft.addChild(this.scroll);
        this.initBtnTouch([this.btnFree, this.btnBattle, this.btnRest]);
        // btnHelp is not in these lists, as HelpTip has received it above.
        this.initDisplayTouch([
            ...[this.btnClose, this.btnLock, this.btnFirst, this.btnHatch, this.btnAltar, this.btnSkill, this.btnTalent],
            ...[this.btnStar, this.btnLevel, this.btnGrow, this.btnFlair, this.btnLatent, this.btnDetail],
        ]);
        tapOnce(this.btnLock);
    }

    /** Selects the first pet. */
    initilize(): void {
        // The list must be in place before refreshNone, which selects its first entry.
        this.scroll.dataList = LordProxy.instance.vo.pet.list;
        this.scroll.reset();
        this.refreshNone();
    }

    /**
     * Switches between the notice for no pets and the full window, then selects the first pet
     * again, whichever was selected before.
     */
    refreshNone(): void {
        const { list } = LordProxy.instance.vo.pet;
        this.groupNone.visible = !list.length;
        for (const group of [this.groupLeft, this.groupMid, this.groupRight, this.groupTop]) group.visible = list.length > 0;
        // Without this return list[0] would be undefined, and showPet would fail on it. vo is left
        // as it was.
        if (!list.length) return;
        this.txtNum.text = `（${list.length}/${DefineData.MAX_PET_NUM.v}）`;
        this.scroll.list.selectedIndex = 0;
        this.showPet(list[0]);
    }

    /**
     * Makes a pet the selected one. vo comes first because refreshPet and refreshLock read it, and
     * the souls get their pet before refreshPet calls refresh on them.
     */
    showPet(pet: PetGameVO): void {
        this.vo = pet;
        for (const soul of this.souls) soul.initData(pet);
        this.figure.show(pet.roleInfo.skinID);
        this.refreshPet();
        this.refreshLock();
    }

    /** Refreshes what can change while the same pet is selected. */
    refreshPet(): void {
        const { vo } = this;
        // Any status above 0 counts as fighting, so exactly one of the two buttons for battle and
        // rest is visible.
        const fights = vo.status.v > 0;
        this.txtAltar.visible = vo.altar.v > 0;
        this.btnBattle.visible = !fights;
        this.btnRest.visible = fights;

        const { baseInfo, level, des } = vo.skillVO;
        this.txtSkillName.text = `Lv${level.v} ${baseInfo.name}`;
        this.txtSkill.textFlow = des;
        this.txtTalent.textFlow = vo.talentStr;
        this.txtBR.text = String(vo.br.v);
        this.txtLevel.text = `Lv${vo.level.v}`;
        // Growth is kept in hundredths: a value of 168 reads 1.68, and a mutant gets its mark
        // after the number.
        this.txtGrow.text = (vo.grow.v * 0.01).toFixed(2) + (vo.isVar.v > 0 ? Lang.load(PetText.MUTANT) : "");
        this.txtQuality.text = Lang.PET_QUALITY_NAME[vo.quality.v];
        this.txtQuality.textColor = ConstData.COLOR[vo.quality.v];
        this.txtNature.text = Lang.PET_NATURE_NAME[vo.nature.v];
        // The position in the array picks the name of the flair, so flairsOf must keep the order
        // of Lang.PET_FLAIR_NAME.
        this.txtFlair.textFlow = flairsOf(vo)
            .map(({ v }, i) => flairLine(i, v))
            .join("\n");
        this.txtLatent.textFlow = vo.latentStr;
        this.refreshStar();
        for (const soul of this.souls) soul.refresh();
        this.scroll.refresh(true);
    }

    refreshLock(): void {
        // Unlike star or level, lock is compared as a plain number, without a v.
        this.btnLock.source = this.vo.lock >= 1 ? "IMG_ICON_LOCK_png" : "IMG_ICON_UNLOCK_png";
    }

    /** Lights the stars of the row from its end. */
    private refreshStar(): void {
        const { star } = this.vo;
        // The number of unlit images at the start of the row. With 4 stars it is 6, so images 0 to
        // 5 are dark and those from 6 on are lit; with 10 it is 0 and the whole row shines.
        const dark = TOP_STAR - star.v;
        (this.groupStar.children as Image[]).forEach((image, i) => {
            image.source = i >= dark ? "LABEL_STAR_png" : "LABEL_STAR_BG_png";
        });
        // A pet with 10 stars loses the button, and the row moves from x 64 to 88.
        this.btnStar.visible = star.v < TOP_STAR;
        this.groupStar.x = this.btnStar.visible ? STARS_X.withButton : STARS_X.alone;
    }

    /**
     * Answers the change event of the list, whose item is the pet to show.
     */
    private choosePet({ item }: { item: PetGameVO }): void {
        this.showPet(item);
        SoundManager.audio.play("AUDIO_TAB");
    }
}

/**
 * Colours a flair by its share of 1000: 499 is still shown as lacking, 500 to 899 get the accent,
 * and 900 or more count as good.
 */
function flairLine(index: number, value: number): string {
    const colour = value < 500 ? Ink.lack : value < 900 ? Ink.accent : Ink.good;
    return `${Lang.PET_FLAIR_NAME[index]}：${TxtUtils.setColor(`${value}/1000`, colour)}`;
}
