import { ActivityProxy } from "../../model/activity/ActivityProxy";
import { BirdPkProxy } from "../../model/bird/BirdPkProxy";
import { BirdProxy } from "../../model/bird/BirdProxy";
import { AreaProxy } from "../../model/campaign/AreaProxy";
import { MissionProxy } from "../../model/campaign/MissionProxy";
import { SecretProxy } from "../../model/campaign/SecretProxy";
import { DuelBoxProxy } from "../../model/duel/DuelBoxProxy";
import { DuelProxy } from "../../model/duel/DuelProxy";
import { DuelShopProxy } from "../../model/duel/DuelShopProxy";
import { EquipProxy } from "../../model/equip/EquipProxy";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { GoodProxy } from "../../model/good/GoodProxy";
import { GrailProxy } from "../../model/grail/GrailProxy";
import type { Holder, TimedHolder } from "../../model/Holder";
import { VassalProxy } from "../../model/hero/VassalProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { OnlineProxy } from "../../model/option/OnlineProxy";
import { OptionProxy } from "../../model/option/OptionProxy";
import { PackProxy } from "../../model/option/PackProxy";
import { IndentProxy } from "../../model/pay/IndentProxy";
import { MallDaypayProxy } from "../../model/pay/MallDaypayProxy";
import { MallGrowProxy } from "../../model/pay/MallGrowProxy";
import { VipProxy } from "../../model/pay/VipProxy";
import { PetAltarProxy } from "../../model/pet/PetAltarProxy";
import { PhoneProxy } from "../../model/phone/PhoneProxy";
import { AreaRealmProxy } from "../../model/realm/AreaRealmProxy";
import { RealmProxy } from "../../model/realm/RealmProxy";
import { DailyBoxProxy } from "../../model/task/DailyBoxProxy";
import { DailyProxy } from "../../model/task/DailyProxy";
import { HonorProxy } from "../../model/task/HonorProxy";
import { SevenProxy } from "../../model/task/SevenProxy";
import { TaskProxy } from "../../model/task/TaskProxy";
import { CollectProxy } from "../../model/town/CollectProxy";
import { ConsultProxy } from "../../model/town/ConsultProxy";
import { DigProxy } from "../../model/town/DigProxy";
import { DivineShopProxy } from "../../model/town/DivineShopProxy";
import { DivineTokenProxy } from "../../model/town/DivineTokenProxy";
import { EscortProxy } from "../../model/town/EscortProxy";
import { GenProxy } from "../../model/town/GenProxy";
import { PracticeProxy } from "../../model/town/PracticeProxy";
import { TavernBuyProxy } from "../../model/town/TavernBuyProxy";
import { TownProxy } from "../../model/town/TownProxy";
import { WantedProxy } from "../../model/town/WantedProxy";
import { FarwarProxy } from "../../model/union/FarwarProxy";
import { UnionShopProxy } from "../../model/union/UnionShopProxy";
import { UnionTaskProxy } from "../../model/union/UnionTaskProxy";
import { HellProxy } from "../../model/unlock/HellProxy";
import { UnlockProxy } from "../../model/unlock/UnlockProxy";
import { TimeProxy } from "../clock/TimeProxy";

/**
 * The sections of the save document in the order in which they are written, with the holder of each. The hooks of the
 * holders are called in this order.
 */
export const sections = (): [name: string, holder: TimedHolder | (Holder & { countOffline?: never })][] => [
    ["activity", ActivityProxy.instance],
    ["area", AreaProxy.instance],
    ["area_realm", AreaRealmProxy.instance],
    ["newbird", BirdProxy.instance],
    ["birdpk", BirdPkProxy.instance],
    ["collect", CollectProxy.instance],
    ["consult", ConsultProxy.instance],
    ["daily", DailyProxy.instance],
    ["daily_box", DailyBoxProxy.instance],
    ["dig", DigProxy.instance],
    ["divine", DivineTokenProxy.instance],
    ["divine_shop", DivineShopProxy.instance],
    ["duel", DuelProxy.instance],
    ["duel_box", DuelBoxProxy.instance],
    ["duel_shop", DuelShopProxy.instance],
    ["escort", EscortProxy.instance],
    ["equip", EquipProxy.instance],
    ["farwar", FarwarProxy.instance],
    ["fuben", FubenProxy.instance],
    ["gen", GenProxy.instance],
    ["good", GoodProxy.instance],
    ["grail", GrailProxy.instance],
    ["hell", HellProxy.instance],
    ["honor", HonorProxy.instance],
    ["indent", IndentProxy.instance],
    ["lord", LordProxy.instance],
    ["mall_daypay", MallDaypayProxy.instance],
    ["mall_grow", MallGrowProxy.instance],
    ["mark", MarkProxy.instance],
    ["mission", MissionProxy.instance],
    ["online", OnlineProxy.instance],
    ["option", OptionProxy.instance],
    ["pack", PackProxy.instance],
    ["pet_altar", PetAltarProxy.instance],
    ["phone", PhoneProxy.instance],
    ["practice", PracticeProxy.instance],
    ["realm", RealmProxy.instance],
    ["seven", SevenProxy.instance],
    ["secret", SecretProxy.instance],
    ["task", TaskProxy.instance],
    ["tavern_buy", TavernBuyProxy.instance],
    ["time", TimeProxy.instance],
    ["town", TownProxy.instance],
    ["unlock", UnlockProxy.instance],
    ["union_shop", UnionShopProxy.instance],
    ["union_task", UnionTaskProxy.instance],
    ["vassal", VassalProxy.instance],
    ["vip", VipProxy.instance],
    ["wanted01", WantedProxy.instance],
];
