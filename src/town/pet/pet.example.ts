/*
 * Opens the pet windows one by one on a prepared lord, under the names of their layouts. Every
 * entry goes through keep, which loads the assets, starts a new store and fills in the pets before
 * the window is made. Ordinary pages are then opened through PetPanel with the event a button
 * would send, altars through a helper of their own, and the result panels stand alone.
 */
import { row } from "../../config/row";
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import type { Touched } from "../../core/PanelEvent";
import { snum } from "../../core/snum";
import { fillBag } from "../../home/fillBag";
import { SkillGameVO } from "../../model/hero/SkillGameVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { VipProxy } from "../../model/pay/VipProxy";
import { PetAltarProxy } from "../../model/pet/PetAltarProxy";
import { PetGrowWashData } from "../../model/pet/PetGrowWashData";
import { PetUtils } from "../../model/pet/PetUtils";
import { HellProxy } from "../../model/unlock/HellProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { PetAltarChoosePanel } from "./PetAltarChoosePanel";
import { PetAltarDetailPanel } from "./PetAltarDetailPanel";
import { PetAltarPanel } from "./PetAltarPanel";
import { PetFlairResultPanel } from "./PetFlairResultPanel";
import { PetGrowResultPanel } from "./PetGrowResultPanel";
import { PetPanel } from "./PetPanel";
import type { PetUI } from "./PetUI";

/**
 * Stands in for the page behind a result panel: the calls to hide it and to return to it do
 * nothing.
 */
const PAGE = { washCallback: () => {}, setVisible: () => {} };

/** A lord with many pets, of which the first is far on. */
function keep(then: () => void): void {
    // Two groups of assets are loaded in turn, and then runs only after the second, when the lord
    // is complete.
    AssetDict.checkGroup(ConstData.GROUP_HOME, () => {
        StoreProxy.instance.startNew();
        HellProxy.instance.cur.setv(90);
        fillBag();
        const { vo } = LordProxy.instance;
        vo.level.setv(90);
        // Twelve pets, some ids twice. Levels fall by 4 from 45 to 1 at index 11; stars go 4, 3,
        // 2, 1 and then stay at 0; nature is 1 at indexes 0, 3, 6 and 9. Only the first is created
        // with the flag true.
        for (const [i, id] of [181, 180, 182, 183, 184, 185, 186, 181, 180, 183, 182, 184].entries()) {
            const pet = PetUtils.create(id, i === 0);
            pet.level.setv(Math.max(1, 45 - 4 * i));
            pet.star.setv(Math.max(0, 4 - i));
            pet.nature.setv(i % 3 ? 0 : 1);
            vo.pet.list.push(pet);
        }
        const [first] = vo.pet.list;
        first.quality.setv(5);
        first.curExp.setv(90_000);
        first.status.setv(1);
        // Fills the first three latents, each with the randValue of its own info.
        for (const [i, id] of [1, 5, 8].entries()) {
            const latent = first.getLatent(i);
            latent.curID.setv(id);
            latent.curValue.setv(latent.info.randValue);
        }
        // Souls 1 and 2 keep the level they were created with, so the window shows raised and
        // untouched souls together.
        first.soulArr[0].level.setv(3);
        first.soulArr[3].level.setv(10);
        first.talentArr = [814, 804, 807].map(id => new SkillGameVO(row("skill", id)));
        // Comes after quality, latents, souls and talents have been set, so that it can take them
        // into account.
        first.updateAtt();
        AssetDict.checkGroup(ConstData.PET, then);
    });
}

/**
 * Returns a function, so nothing is loaded until an entry is called. Without a button the window
 * just opens; with one, onPanel gets the same kind of event that a tap sends.
 */
const page =
    (button: Touched<PetUI> | null = null, data: unknown = null) =>
    () =>
        keep(() => {
            const window = new PetPanel();
            window.show();
            if (button) window.onPanel({ nameType: button, data });
        });

/**
 * Sets up two altars at different times, the first with its full needTime, and opens the altar
 * panel over the pet window. The callback may then open a further panel.
 */
function altars(then: (window: PetAltarPanel) => void = () => {}): void {
    keep(() => {
        VipProxy.instance.level.setv(4);
        const [first, second] = PetAltarProxy.instance.list;
        for (const altar of [first, second]) {
            altar.petID.setv(first === altar ? 184 : 185);
            altar.rate.setv(35);
        }
        first.curTime.setv(first.baseInfo.needTime);
        second.curTime.setv(9000);
        const window = new PetPanel();
        window.show();
        const altar = new PetAltarPanel(window);
        altar.show();
        then(altar);
    });
}

/**
 * PET_SOUL_UI passes 0 as data because selectSoul carries the index of a soul.
 */
export default {
    PET_UI: page(),
    PET_HATCH_UI: page("btnHatch"),
    PET_LEVEL_UI: page("btnLevel"),
    PET_STAR_UI: page("btnStar"),
    PET_GROW_UI: page("btnGrow"),
    PET_FLAIR_UI: page("btnFlair"),
    PET_LATENT_UI: page("btnLatent"),
    PET_SOUL_UI: page("selectSoul", 0),
    PET_SKILL_UI: page("btnSkill"),
    PET_TALENT_UI: page("btnTalent"),
    PET_DETAIL_UI: page("btnDetail"),
    PET_ALTAR_UI: () => altars(),
    // Takes the third altar, which the helper leaves unfilled.
    PET_ALTAR_DETAIL_UI: () => altars(window => new PetAltarDetailPanel(window).initilize(PetAltarProxy.instance.list[2])),
    PET_ALTAR_CHOOSE_UI: () => altars(() => new PetAltarChoosePanel({ chooseCallback: () => {} }).show()),
    PET_GROW_RESULT_UI: () =>
        keep(() => new PetGrowResultPanel(PAGE).initilize(LordProxy.instance.vo.pet.list[0], new PetGrowWashData(4, 168))),
    PET_FLAIR_RESULT_UI: () =>
        keep(() =>
            new PetFlairResultPanel(PAGE).initilize(
                LordProxy.instance.vo.pet.list[0],
                [1000, 612, 350, 100].map(value => new snum(value)),
            ),
        ),
};
