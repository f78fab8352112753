/*
 * Opens the option, pack and rename panels on made-up progress. Each entry first waits for the
 * home assets, then builds a new store with levels, goods and a partly filled choice, and shows
 * its panel last, so that the panel finds the data in place.
 */
import { GoodUse } from "../../config/ids/Good";
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import { GoodProxy } from "../../model/good/GoodProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { PackProxy } from "../../model/option/PackProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { OptionPanel } from "./OptionPanel";
import { PackPanel } from "./PackPanel";
import { RenamePanel } from "./RenamePanel";

/** A lord after a few weeks. */
const grown = (show: () => void): void =>
    AssetDict.checkGroup(ConstData.GROUP_HOME, () => {
        StoreProxy.instance.startNew();
        StoreProxy.instance.store.nickname = "千里走单骑的周扛刀将军";
        const lord = LordProxy.instance.vo;
        lord.level.setv(87);
        lord.curExp.setv(lord.totalExp * 0.7);
        // Levels repeat as 0, 1, 2, 3, which gives talents with and without a level.
        lord.talent.list.forEach((talent, i) => void talent.level.setv(i % 4));
        GoodProxy.instance.configs.forEach((row, i) => {
            // The amount depends on the row's index among all configs, so one, two and four digits
            // can turn up in the list.
            if (row.funcType === 102) GoodProxy.instance.addItem(row.id, [3, 1234, 56][i % 3], false);
        });
        // At most four of five goods, and below two of three talents, so each row of places keeps
        // an empty one and unchosen rows still show their button.
        PackProxy.instance.good = GoodProxy.instance
            .getType(GoodUse.BATTLE)
            .slice(0, 4)
            .map(good => good.baseInfo.id);
        PackProxy.instance.talent = lord.talent.skillList.slice(0, 2).map(talent => talent.baseInfo.id);
        show();
    });

export default {
    OPTION_UI: () => grown(() => new OptionPanel().show()),
    PACK_UI: () => grown(() => new PackPanel().show()),
    RENAME_UI: () => grown(() => new RenamePanel(() => {}).show()),
};
