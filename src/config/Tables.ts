/*
 * Binds every key of the configuration document to an object whose save method turns the raw rows
 * into entries and puts them where the game looks for them. Two helpers build nearly all of these
 * objects: one writes into the store's dict, the other into a field of a keeper. The keepers are
 * given as functions, so loading the module touches no singleton and the instance is fetched only
 * during a save. The types of the document, of the built tables and of the dict are all derived
 * from this one object, so they follow it when a line is added.
 */
import { ActivityProxy } from "../model/activity/ActivityProxy";
import { BirdPkProxy } from "../model/bird/BirdPkProxy";
import { BirdProxy } from "../model/bird/BirdProxy";
import { SerBossProxy } from "../model/boss/SerBossProxy";
import { AreaProxy } from "../model/campaign/AreaProxy";
import { MissionProxy } from "../model/campaign/MissionProxy";
import { SecretProxy } from "../model/campaign/SecretProxy";
import { DuelBoxProxy } from "../model/duel/DuelBoxProxy";
import { DuelShopProxy } from "../model/duel/DuelShopProxy";
import { SoloProxy } from "../model/duel/SoloProxy";
import { EquipProxy } from "../model/equip/EquipProxy";
import { FubenProxy } from "../model/fuben/FubenProxy";
import { GoodProxy } from "../model/good/GoodProxy";
import { GrailProxy } from "../model/grail/GrailProxy";
import { HeroProxy } from "../model/hero/HeroProxy";
import { LordProxy } from "../model/lord/LordProxy";
import { MarkProxy } from "../model/mark/MarkProxy";
import { OnlineProxy } from "../model/option/OnlineProxy";
import { IndentProxy } from "../model/pay/IndentProxy";
import { MallDaypayProxy } from "../model/pay/MallDaypayProxy";
import { MallGrowProxy } from "../model/pay/MallGrowProxy";
import { VipProxy } from "../model/pay/VipProxy";
import { PetAltarProxy } from "../model/pet/PetAltarProxy";
import { PetProxy } from "../model/pet/PetProxy";
import { PhoneProxy } from "../model/phone/PhoneProxy";
import { AreaRealmProxy } from "../model/realm/AreaRealmProxy";
import { RealmProxy } from "../model/realm/RealmProxy";
import { DailyBoxProxy } from "../model/task/DailyBoxProxy";
import { DailyProxy } from "../model/task/DailyProxy";
import { HonorProxy } from "../model/task/HonorProxy";
import { SevenProxy } from "../model/task/SevenProxy";
import { TaskProxy } from "../model/task/TaskProxy";
import { CollectProxy } from "../model/town/CollectProxy";
import { DivineShopProxy } from "../model/town/DivineShopProxy";
import { DivineTokenProxy } from "../model/town/DivineTokenProxy";
import { EscortProxy } from "../model/town/EscortProxy";
import { GenProxy } from "../model/town/GenProxy";
import { TavernBuyProxy } from "../model/town/TavernBuyProxy";
import { TownProxy } from "../model/town/TownProxy";
import { FarwarProxy } from "../model/union/FarwarProxy";
import { UnionProxy } from "../model/union/UnionProxy";
import { UnionShopProxy } from "../model/union/UnionShopProxy";
import { UnionTaskProxy } from "../model/union/UnionTaskProxy";
import { HellProxy } from "../model/unlock/HellProxy";
import { UnlockProxy } from "../model/unlock/UnlockProxy";
import { TimeProxy } from "../net/clock/TimeProxy";
import { RankProxy } from "../net/req/rank/RankProxy";
import { ChannelProxy } from "../platform/ChannelProxy";
import { ServerProxy } from "../platform/ServerProxy";
import { BirdPkInforVO } from "./arena/BirdPkInforVO";
import { Duel_Box_Infor_VO } from "./arena/Duel_Box_Infor_VO";
import { Duel_Shop_Infor_VO } from "./arena/Duel_Shop_Infor_VO";
import { SoloInforVO } from "./arena/SoloInforVO";
import { ConfigGame } from "./ConfigGame";
import { AreaInforVO } from "./campaign/AreaInforVO";
import { AreaRealmInforVO } from "./campaign/AreaRealmInforVO";
import { Blc_Infor_VO } from "./campaign/Blc_Infor_VO";
import { Clsl_Infor_VO } from "./campaign/Clsl_Infor_VO";
import { CoordInforVO } from "./campaign/CoordInforVO";
import { DjtInforVO } from "./campaign/DjtInforVO";
import { DxcInforVO } from "./campaign/DxcInforVO";
import { Fjz_GoodInforVO } from "./campaign/Fjz_GoodInforVO";
import { Fjz_Infor_VO } from "./campaign/Fjz_Infor_VO";
import { FubenInforVO } from "./campaign/FubenInforVO";
import { GatherInforVO } from "./campaign/GatherInforVO";
import { Hell_Grow_Infor_VO } from "./campaign/Hell_Grow_Infor_VO";
import { HellInforVO } from "./campaign/HellInforVO";
import { Lfzd_Infor_VO } from "./campaign/Lfzd_Infor_VO";
import { Mission_Event_Infor_VO } from "./campaign/Mission_Event_Infor_VO";
import { MissionInforVO } from "./campaign/MissionInforVO";
import { PhoneEnemyInforVO } from "./campaign/PhoneEnemyInforVO";
import { RealmInforVO } from "./campaign/RealmInforVO";
import { RegionInforVO } from "./campaign/RegionInforVO";
import { RobInforVO } from "./campaign/RobInforVO";
import { SecretInforVO } from "./campaign/SecretInforVO";
import { SerbossInforVO } from "./campaign/SerbossInforVO";
import { SlyjInforVO } from "./campaign/SlyjInforVO";
import { StarInforVO } from "./campaign/StarInforVO";
import { Szqr_Infor_VO } from "./campaign/Szqr_Infor_VO";
import { DefineData } from "./DefineData";
import { DialogInforVO } from "./DialogInforVO";
import { BodyInforVO } from "./goods/BodyInforVO";
import { CombineInforVO } from "./goods/CombineInforVO";
import { DropInforVO } from "./goods/DropInforVO";
import { EquipInforVO, type EquipInforVORow } from "./goods/EquipInforVO";
import { EquipMakeInforVO } from "./goods/EquipMakeInforVO";
import { EquipRefineInforVO } from "./goods/EquipRefineInforVO";
import { ForgeArgInforVO } from "./goods/ForgeArgInforVO";
import { ForgeInforVO } from "./goods/ForgeInforVO";
import { GoodInforVO } from "./goods/GoodInforVO";
import { Grail_Level_Arg_Infor_VO } from "./goods/Grail_Level_Arg_Infor_VO";
import { Grail_Level_Infor_VO } from "./goods/Grail_Level_Infor_VO";
import { Grail_Make_Infor_VO } from "./goods/Grail_Make_Infor_VO";
import { Grail_Wash_Infor_VO } from "./goods/Grail_Wash_Infor_VO";
import { GrailInforVO } from "./goods/GrailInforVO";
import { QualityInforVO } from "./goods/QualityInforVO";
import { RewardInforVO } from "./goods/RewardInforVO";
import { SuitInforVO } from "./goods/SuitInforVO";
import { ArmyInforVO } from "./hero/ArmyInforVO";
import { BuffInforVO } from "./hero/BuffInforVO";
import { BulletInforVO } from "./hero/BulletInforVO";
import { FashionInforVO } from "./hero/FashionInforVO";
import { FeelInforVO } from "./hero/FeelInforVO";
import { HeroInforVO } from "./hero/HeroInforVO";
import { KarmaInforVO } from "./hero/KarmaInforVO";
import { OfficeInforVO } from "./hero/OfficeInforVO";
import { RoleInforVO } from "./hero/RoleInforVO";
import { Skill_Grail_Infor_VO } from "./hero/Skill_Grail_Infor_VO";
import { Skill_Hero_Infor_VO } from "./hero/Skill_Hero_Infor_VO";
import { Skill_Pet_Infor_VO } from "./hero/Skill_Pet_Infor_VO";
import { SkillInforVO } from "./hero/SkillInforVO";
import { SkinInforVO } from "./hero/SkinInforVO";
import { TalentInforVO } from "./hero/TalentInforVO";
import { TrainInforVO } from "./hero/TrainInforVO";
import { ViscusInforVO } from "./hero/ViscusInforVO";
import { Lang } from "./Lang";
import { ActivityInforVO } from "./pay/ActivityInforVO";
import { ChannelInforVO } from "./pay/ChannelInforVO";
import { IndentInforVO } from "./pay/IndentInforVO";
import { MallDaypayInforVO } from "./pay/MallDaypayInforVO";
import { MallGrowInforVO } from "./pay/MallGrowInforVO";
import { PartyInforVO } from "./pay/PartyInforVO";
import { PayRewardInforVO } from "./pay/PayRewardInforVO";
import { ServerInforVO } from "./pay/ServerInforVO";
import { Vip_Func_Infor_VO } from "./pay/Vip_Func_Infor_VO";
import { VipInforVO, type VipInforVORow } from "./pay/VipInforVO";
import { BirdInforVO } from "./pet/BirdInforVO";
import { PetAltarInforVO } from "./pet/PetAltarInforVO";
import { PetGrowInforVO } from "./pet/PetGrowInforVO";
import { PetInforVO } from "./pet/PetInforVO";
import { PetLatentInforVO } from "./pet/PetLatentInforVO";
import { PetSoulInforVO } from "./pet/PetSoulInforVO";
import { PetStarInforVO } from "./pet/PetStarInforVO";
import { CollectInforVO } from "./progress/CollectInforVO";
import { Daily_Box_Infor_VO } from "./progress/Daily_Box_Infor_VO";
import { DailyInforVO } from "./progress/DailyInforVO";
import { HonorInforVO } from "./progress/HonorInforVO";
import { LordEnergyInforVO } from "./progress/LordEnergyInforVO";
import { MarkInforVO } from "./progress/MarkInforVO";
import { OnlineInforVO } from "./progress/OnlineInforVO";
import { SevenInforVO } from "./progress/SevenInforVO";
import { TaskInforVO } from "./progress/TaskInforVO";
import { TimeInforVO } from "./progress/TimeInforVO";
import { UnlockInforVO } from "./progress/UnlockInforVO";
import { WantedInforVO } from "./progress/WantedInforVO";
import { DialInforVO } from "./town/DialInforVO";
import { Divine_Hero_Infor_VO } from "./town/Divine_Hero_Infor_VO";
import { Divine_Shop_Infor_VO } from "./town/Divine_Shop_Infor_VO";
import { Divine_Token_Infor_VO } from "./town/Divine_Token_Infor_VO";
import { EscortInforVO } from "./town/EscortInforVO";
import { GenInforVO } from "./town/GenInforVO";
import { NpcInforVO } from "./town/NpcInforVO";
import { PhoneInforVO } from "./town/PhoneInforVO";
import { Shop_Pack_Infor_VO } from "./town/Shop_Pack_Infor_VO";
import { Tavern_Buy_Infor_VO } from "./town/Tavern_Buy_Infor_VO";
import { TownInforVO } from "./town/TownInforVO";
import { TroubleInforVO } from "./town/TroubleInforVO";
import { WalkerInforVO } from "./town/WalkerInforVO";
import { DonateInforVO } from "./union/DonateInforVO";
import { FarwarInforVO } from "./union/FarwarInforVO";
import { FarwarRewardInforVO } from "./union/FarwarRewardInforVO";
import { RankRewardInforVO } from "./union/RankRewardInforVO";
import { UnionAttInforVO } from "./union/UnionAttInforVO";
import { UnionInforVO } from "./union/UnionInforVO";
import { UnionShopInforVO } from "./union/UnionShopInforVO";
import { UnionTaskInforVO } from "./union/UnionTaskInforVO";

/**
 * Every table of the configuration document under its key, in the order in which they are built: the class of its rows
 * and who keeps them. A new table is one line. Only `ConfigGame` loads this file; all others take its types.
 */
export const TABLES = {
    define: DefineData,
    lang: Lang,
    army: dict("army", ArmyInforVO),
    buff: dict("buff", BuffInforVO),
    bullet: dict("bullet", BulletInforVO),
    combine: dict("combine", CombineInforVO),
    battle_coord: dict("coord", CoordInforVO),
    dialog: dict("dialog", DialogInforVO),
    divine_hero: dict("divine_hero", Divine_Hero_Infor_VO),
    drop: dict("drop", DropInforVO),
    hero_fashion: dict("fashion", FashionInforVO),
    fuben_blc: dict("fuben_blc", Blc_Infor_VO),
    fuben_djt: dict("fuben_djt", DjtInforVO),
    fuben_dxc: dict("fuben_dxc", DxcInforVO),
    fuben_fjz: dict("fuben_fjz", Fjz_Infor_VO),
    fuben_fjzbag: dict("fuben_fjzbag", Fjz_GoodInforVO),
    fuben_lfzd: dict("fuben_lfzd", Lfzd_Infor_VO),
    fuben_slyj: dict("fuben_slyj", SlyjInforVO),
    fuben_szqr: dict("fuben_szqr", Szqr_Infor_VO),
    fuben_clsl: dict("fuben_clsl", Clsl_Infor_VO),
    battle_gather: dict("gather", GatherInforVO),
    grail_level: dict("grail_level", Grail_Level_Infor_VO),
    grail_make: dict("grail_make", Grail_Make_Infor_VO),
    grail_wash: dict("grail_wash", Grail_Wash_Infor_VO),
    hero_karma: dict("hero_karma", KarmaInforVO),
    hero_office: dict("hero_office", OfficeInforVO),
    hero_viscus: dict("hero_viscus", ViscusInforVO),
    mission_event: dict("mission_event", Mission_Event_Infor_VO),
    npc: dict("npc", NpcInforVO),
    npc_feel: dict("npc_feel", FeelInforVO),
    phone_dial: dict("phone_dial", DialInforVO),
    region: dict("region", RegionInforVO),
    reward: dict("reward", RewardInforVO),
    role: dict("role", RoleInforVO),
    shop_pack: dict("shop_pack", Shop_Pack_Infor_VO),
    skill: dict("skill", SkillInforVO),
    skill_hero: dict("skill_hero", Skill_Hero_Infor_VO),
    skill_grail: dict("skill_grail", Skill_Grail_Infor_VO),
    role_skin: dict("skin", SkinInforVO),
    mission_star: dict("star", StarInforVO),
    mansion_talent: dict("talent", TalentInforVO),
    mansion_trouble: dict("trouble", TroubleInforVO),
    union_att: dict("union_att", UnionAttInforVO),
    walker: dict("walker", WalkerInforVO),
    wanted: dict("wanted", WantedInforVO),
    army_train: held(TrainInforVO, () => ConfigGame.instance, "armyTrain"),
    body: held(BodyInforVO, () => ConfigGame.instance, "body"),
    body_forge: held(ForgeInforVO, () => ConfigGame.instance, "bodyForge"),
    body_quality: held(QualityInforVO, () => ConfigGame.instance, "bodyQuality"),
    server_donate: held(DonateInforVO, () => ConfigGame.instance, "donates"),
    body_forge_arg: held(ForgeArgInforVO, () => ConfigGame.instance, "forgeArg"),
    grail_level_arg: held(Grail_Level_Arg_Infor_VO, () => ConfigGame.instance, "grailLvArg"),
    phone_enemy: held(PhoneEnemyInforVO, () => ConfigGame.instance, "phoneEnemies"),
    mission_rob: held(RobInforVO, () => ConfigGame.instance, "rob"),
    vip_func: held(Vip_Func_Infor_VO, () => ConfigGame.instance, "vipFunc"),
    /** Before the other tables of activities: it creates the handlers that keep those. */
    activity_time: held(ActivityInforVO, () => ActivityProxy.instance),
    area: held(AreaInforVO, () => AreaProxy.instance),
    area_realm: held(AreaRealmInforVO, () => AreaRealmProxy.instance),
    bird: held(BirdInforVO, () => BirdProxy.instance),
    bird_segment: held(BirdPkInforVO, () => BirdPkProxy.instance),
    channel: held(ChannelInforVO, () => ChannelProxy.instance),
    collect: held(CollectInforVO, () => CollectProxy.instance),
    daily: held(DailyInforVO, () => DailyProxy.instance),
    daily_box: held(Daily_Box_Infor_VO, () => DailyBoxProxy.instance),
    divine_token: held(Divine_Token_Infor_VO, () => DivineTokenProxy.instance),
    divine_shop: held(Divine_Shop_Infor_VO, () => DivineShopProxy.instance),
    duel_box: held(Duel_Box_Infor_VO, () => DuelBoxProxy.instance),
    duel_shop: held(Duel_Shop_Infor_VO, () => DuelShopProxy.instance),
    escort: held(EscortInforVO, () => EscortProxy.instance),
    fuben: held(FubenInforVO, () => FubenProxy.instance),
    gen: held(GenInforVO, () => GenProxy.instance),
    good: held(GoodInforVO, () => GoodProxy.instance),
    /** Appended to the list of goods. */
    equip: {
        // Written by hand because held would replace the configs of GoodProxy, while equipment has
        // to join the goods already there. It must therefore run after the save of "good", which
        // assigns the whole list: in the opposite order the equipment would be overwritten. Saving
        // twice without saving the goods in between would append the equipment twice.
        save(rows: EquipInforVORow[]): EquipInforVO[] {
            // The entries are made before the list of goods is touched, so when a bad row throws
            // here, the goods stay as they were.
            const equips = ConfigGame.instance.create(rows, EquipInforVO);
            // A new array is assigned instead of pushing into the old one, because held returns to
            // its caller the same array that it hands to the keeper, and a push could lengthen
            // that result too. With 300 goods and 120 pieces of equipment the list has 420
            // entries, and the equipment starts at index 300.
            GoodProxy.instance.configs = [...GoodProxy.instance.configs, ...equips];
            // Only the equipment is returned, not the joined list, so that the built table "equip"
            // holds just its own rows.
            return equips;
        },
    },
    grail: held(GrailInforVO, () => GrailProxy.instance),
    hell: held(HellInforVO, () => HellProxy.instance),
    hero: held(HeroInforVO, () => HeroProxy.instance),
    honor: held(HonorInforVO, () => HonorProxy.instance),
    server_indent: held(IndentInforVO, () => IndentProxy.instance),
    lord_energy: held(LordEnergyInforVO, () => LordProxy.instance, "energyConfigs"),
    mall_daypay: held(MallDaypayInforVO, () => MallDaypayProxy.instance),
    mall_grow: held(MallGrowInforVO, () => MallGrowProxy.instance),
    mark: held(MarkInforVO, () => MarkProxy.instance),
    mission: held(MissionInforVO, () => MissionProxy.instance),
    online: held(OnlineInforVO, () => OnlineProxy.instance),
    phone: held(PhoneInforVO, () => PhoneProxy.instance),
    server_rankreward: held(RankRewardInforVO, () => RankProxy.instance),
    realm: held(RealmInforVO, () => RealmProxy.instance),
    seven: held(SevenInforVO, () => SevenProxy.instance),
    secret: held(SecretInforVO, () => SecretProxy.instance),
    server_boss: held(SerbossInforVO, () => SerBossProxy.instance),
    server: held(ServerInforVO, () => ServerProxy.instance),
    task: held(TaskInforVO, () => TaskProxy.instance),
    tavern_buy: held(Tavern_Buy_Infor_VO, () => TavernBuyProxy.instance),
    mansion_town: held(TownInforVO, () => TownProxy.instance),
    time: held(TimeInforVO, () => TimeProxy.instance),
    unlock: held(UnlockInforVO, () => UnlockProxy.instance),
    server_union: held(UnionInforVO, () => UnionProxy.instance),
    union_farwar: held(FarwarInforVO, () => FarwarProxy.instance, "config"),
    union_farwar_reward: held(FarwarRewardInforVO, () => FarwarProxy.instance, "rewardConfig"),
    union_shop: held(UnionShopInforVO, () => UnionShopProxy.instance),
    union_task: held(UnionTaskInforVO, () => UnionTaskProxy.instance),
    vip: {
        // Written by hand because its entries come from createVip, where held would call create.
        // The annotations matter beyond this method: the parameter gives the document's type for
        // "vip" its rows, and the return type gives the type of the built table.
        save(rows: VipInforVORow[]): VipInforVO[] {
            const open = ConfigGame.instance.createVip(rows, VipInforVO);
            // This replaces the whole list, so a second save leaves no entries of the first
            // behind.
            VipProxy.instance.configs = open;
            // The caller gets the same array that was just assigned above, not the raw rows.
            return open;
        },
    },
    equip_make: held(EquipMakeInforVO, () => EquipProxy.instance, "makeConfigs"),
    equip_refine: held(EquipRefineInforVO, () => EquipProxy.instance, "refineConfigs"),
    equip_suit: held(SuitInforVO, () => EquipProxy.instance, "suitConfigs"),
    pet: held(PetInforVO, () => PetProxy.instance),
    pet_latent: held(PetLatentInforVO, () => PetProxy.instance, "latentConfigs"),
    pet_grow: held(PetGrowInforVO, () => PetProxy.instance, "growConfigs"),
    pet_soul: held(PetSoulInforVO, () => PetProxy.instance, "soulConfigs"),
    pet_star: held(PetStarInforVO, () => PetProxy.instance, "starConfigs"),
    skill_pet: held(Skill_Pet_Infor_VO, () => PetProxy.instance, "skillConfigs"),
    pet_altar: held(PetAltarInforVO, () => PetAltarProxy.instance),
    activity_reward_pay: held(PayRewardInforVO, () => ActivityProxy.instance.pay),
    activity_party: held(PartyInforVO, () => ActivityProxy.instance.party),
    activity_hell: held(Hell_Grow_Infor_VO, () => ActivityProxy.instance.hellGrow),
    solo_segment: held(SoloInforVO, () => SoloProxy.instance),
};

/**
 * The source of the three types below, which read the signatures of the save methods. For
 * "battle_coord", the document type takes the row type from the constructor of CoordInforVO, the
 * built type is CoordInforVO[], and the dict type lists it as "coord". "army_train" has no dict
 * name, so it is left out of the dict type. "define" and "lang" are classes whose static save is
 * used directly; Lang.save returns nothing, so its built type is void. Annotating TABLES with a
 * wider type would lose all these details.
 */
type All = typeof TABLES;

/** The configuration document: the rows of every table as they are written. */
export type Tables = { [key in keyof All]: Parameters<All[key]["save"]>[0][number][] };

/** The same tables as the game reads them. */
export type Rows = { [key in keyof All]: ReturnType<All[key]["save"]> };

/** The tables that stand in the store's `dict`, by their names there. */
export type ConfigDict = { [key in keyof All as All[key] extends Named<infer Name> ? Name : never]: Rows[key] };

/**
 * The shape that both helpers return. Its two type parameters carry the raw row and the finished
 * entry from a constructor into the derived types, so neither may be loosened to a general type
 * without the document losing its checks.
 */
interface Table<Row, VO> {
    save(rows: Row[]): VO[];
}

/**
 * Marks a table as one of the dict and carries its name there as a literal type. The dict type
 * picks out the tables that have this field and uses the name as the key, so it has to stay a
 * literal such as "coord": widened to string, the separate keys would merge into one index
 * signature. The name may differ from the key in the document, as "battle_gather" is stored as
 * "gather".
 */
interface Named<Name extends string> {
    readonly dict: Name;
}

/** Stored in `ConfigGame.dict` under this name, and read by `getInfo`. */
function dict<Name extends string, Row extends object, VO>(name: Name, type: new (row: Row) => VO): Table<Row, VO> & Named<Name> {
    // The name serves twice, as the tag for the types and as the field that held writes, so the
    // two cannot drift apart. Only that one field of the dict is set and the other tables in it
    // stay; two tables with the same name would overwrite each other, the later one winning. The
    // cast goes through unknown, so the compiler does not check the name against the store here.
    // Both helpers must remain function declarations: these are hoisted, while a const arrow
    // function would not yet be set when TABLES calls it above.
    return { dict: name, ...held(type, () => ConfigGame.instance.dict as unknown as { [field in Name]: VO[] }, name) };
}

/** Stored in a field of the object that `keeper` returns. */
function held<Row extends object, VO, Field extends string = "configs">(
    type: new (row: Row) => VO,
    keeper: () => { [field in NoInfer<Field>]: NoInfer<VO>[] },
    field = "configs" as Field,
): Table<Row, VO> {
    // NoInfer leaves the entry type to be inferred from the class alone and the field name from
    // the third argument alone, or its default "configs". The keeper is then checked against both:
    // with "armyTrain", ConfigGame.instance must have a field of that name that fits
    // TrainInforVO[]. Without it the keeper's own fields would take part in the inference and a
    // mismatch could pass or give a confusing error.
    return {
        // The list of an earlier save is replaced, not extended. Tables that share a keeper need
        // different fields for this reason, as the three of EquipProxy have "makeConfigs",
        // "refineConfigs" and "suitConfigs".
        save(rows) {
            // All entries are made before the keeper is asked for. If one row throws, the keeper
            // still has its former list, never a part of the new one.
            const list = ConfigGame.instance.create(rows, type);
            // The keeper is fetched at this moment, not when TABLES is created. That is what lets
            // "activity_reward_pay" name ActivityProxy.instance.pay although the handler appears
            // only with the save of "activity_time". Were the handler still undefined,
            // Object.assign would throw a TypeError. It assigns like a normal write, so a setter
            // on the keeper runs, and a field with only a getter makes it throw.
            Object.assign(keeper(), { [field]: list });
            // The caller receives the array that was handed to the keeper, so it should be treated
            // as read-only: sorting or trimming it could change what the keeper holds.
            return list;
        },
    };
}
