/** Names for players who don't choose one, and for players that the computer plays. */
const chinese = `
下周再说 明天开业 今天也没船 五星好评 四点海盗 羊主管助理 无边泳池 前台没人 先到先得 面议 椰子全责 半瓶水 会游的甘蔗 岸上教练 过期三天
限载两人 入口在这 出口不详 请勿投喂 迎宾面包 靠窗的贝壳 第三号木屋 有房卡的猪 值班的月亮 收件人本人 下一位 采光特别好 小雨转明天 盐少许
理论上会飞 还在加载 自然老化 嘘 变没了 便宜一点 天天来 海带围巾 横着走 塌掉的巧克力 没标签罐头 第七下会着 一字螺丝刀 永远少一颗钉
两头都是绳 样板间的门 背面还是门 红的那根 齿轮先生 空瓶寄信人 塑料苹果 熟香蕉 它说再等等 拍一下就熟 会还嘴的菠萝 海鸟借过 贝壳银行
退潮捡漏 多云转饿 慢慢来的船 望远镜那头 别看天 礼貌的雷 准时的浪 沙子太多 沙子不够 雨天接水 晴天晒鱼 柴火不着 风很客气 有人签收
开业横幅 请先入住 正在退房 押金在海里 早餐没有餐 午觉冠军 第二份半价 晚安灯塔 一勺海 半岛咖啡 岛上有信号 信号在睡觉`;

const english = `
NextWeek NoBoatToday FiveStars PirateAtFour GoatAssistant PoolWithNoEdge NobodyAtDesk FirstComeFirst HalfABottle DrySwimmer ThreeDaysOld
MaxTwoPersons ThisWayIn NoWayOut PleaseDontFeed WelcomeBread CabinThree BoarWithKey MoonOnDuty NextPlease GreatLight RainTomorrow PinchOfSalt
StillLoading WearAndTear Shhh NowItsGone ABitCheaper SeaweedScarf Sideways MeltedChoco NoLabelCan SeventhSpark OneNailShort TwoEnds
ModelDoor RedWire MisterGear BottlePost PlasticApple RipeBanana RudePineapple ShellBank LowTide SlowBoat PoliteThunder PunctualWave
TooMuchSand TooLittleSand RainCatcher KindWind SignedFor CheckInFirst CheckingOut NoBreakfast NapChampion GoodnightLight SpoonOfSea`;

const namesTable = (names: string) => ({ names: names.trim().split(/\s+/).join("|") });

export const PlayerNames_CN = namesTable(chinese);
export const PlayerNames_EN = namesTable(english);
