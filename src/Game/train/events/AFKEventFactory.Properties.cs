public partial class AFKEventFactory
{
    private void RegLook()
    {
        Inside("").Translated("name", "事件名称");
        Inside("").TranslatedText("eventDescribe", "事件描述");
        Inside($"{Fight},{Spot},{Pollution}").Word("ModePath", "事件显示路径");
        Inside($"{Dungeon},{Pollution}").Picture("MapIconPath", "地图显示图标", "100|100");
        Inside(Spot).Picture("eventHeadPath", "事件显示头像", "100|100");
        Inside(Fight).Flag("isMain", "是否主线", "false");
        For(Fight).Whole("level", "事件等级|主线任务生成的事件的关卡读取该等级", "0");
        For(Fight).Reference("tag", "怪物类型", "TagFactory");
        For(Fight).Reference("tagUse", "功能类型", "TagFactory");
        var boxes = For(Box);
        boxes.List<BoxPathFVO>("boxPathList", "宝箱显示预制体", "path");
        boxes.Word("path", "路径");
        boxes.End();
    }

    private void RegMotion()
    {
        Inside(Fight).Whole("yAngle", "y轴角度");
        Inside(Fight).Flag("isDeceleration", "是否减速", "true");
        Inside(Fight).Whole("disEvent", "列车减速缓冲距离", "40");
        Inside("").Number("modelScale", "模型大小", "0.6");
        Inside("").Number("modelOffset", "沿着铁轨偏移", "3");
        Inside(Fight).Flag("isCamera", "是否相机追踪", "false");
        For(Fight).Flag("isDrive", "是否完成后开车", "false");
        For(Fight).Flag("isAuto", "是否自动事件", "false");
        For($"{Fight},{Spot},{Pollution}").Reference("levelId", "关卡id", "LevelFactory");
        Inside(Fight).Flag("isPlay", "是否触发动画", "false");
        Inside(Fight).Flag("isUnClick", "动画屏蔽操作", "false");
        Inside(Fight).Word("animNamePlay", "触发动画名称", "move");
        Inside(Fight).Number("disAnim", "触发动画距离", "40");
        Inside(Fight).Word("animNameStand", "待机动画名称", "stand");
    }

    private void RegRewards()
    {
        For(City).Reference("stationId", "城市id", "HomeStationFactory");
        For(Reward).Reference("rewardId", "奖励列表id", "ListFactory");
        var boxes = For(Box);
        boxes.Flag("isFixedBox", "是否固定掉落|勾选后，直接掉落宝箱内容的所有奖励", "false");
        boxes.Whole("boxRewardMin", "奖励次数最小值", "1");
        boxes.Whole("boxRewardMax", "奖励次数最大值", "5");
        boxes.List<BoxRewardFVO>("boxRewardList", "宝箱内容", "id#weight");
        boxes.Reference("id", "宝箱奖励列表id", "ListFactory");
        boxes.Whole("weight", "权重", "1");
        boxes.End();
        boxes.Reference("boxRewardId", "保底奖励id", "ListFactory");
    }

    private void RegStory()
    {
        For(Fight).Flag("isMove", "是否需要移动位置 ", "false");
        For(Fight).Number("disMove", "移动到的距离", "40");
        var story = Inside(Fight);
        story.Flag("isStoryStart", "是否触发剧情 ", "false");
        story.Reference("paragraphId", "剧情段落id", "ParagraphFactory");
        story.Flag("isBgm", "是否切换BGM ", "true");
        story.Reference("bgmId", "bgm的id", "SoundFactory");
        story.Number("difficultyIndex", "污染指数|0-12，影响主界面轮盘ui的显示", "3");
        story.Picture("facePath", "提示角色头像", "130|130");
        story.Reference("levelTextId", "遇敌提示文本id", "TextFactory");
    }

    private void RegDefeat()
    {
        var defeat = For(Fight);
        defeat.Line("失败后相关配置");
        defeat.Flag("isBattleAgain", "是否可继续挑战 ", "false");
        Inside(Fight).Reference("loseTextId", "失败提示文本id", "TextFactory");
        defeat.Flag("isReduceDurable", "失败是否减少耐久 ", "true");
        defeat.Whole("reduceDurableMin", "减少耐久最小", "500");
        defeat.Whole("reduceDurableMax", "减少耐久最大", "500");
        defeat.Flag("isReduceGold", "失败是否减少金币 ", "false");
        defeat.Whole("reduceGoldMin", "减少金币最小", "500");
        defeat.Whole("reduceGoldMax", "减少金币最大", "1000");
        defeat.Flag("isReduceGoods", "失败是否减少货物 ", "false");
        defeat.Whole("reduceGoodsTypeMin", "减少种类最小", "1");
        defeat.Whole("reduceGoodsTypeMax", "减少种类最大", "3");
        defeat.Number("reduceGoodsRatioMin", "减少比例最小", "0.1");
        defeat.Number("reduceGoodsRatioMax", "减少比例最大", "0.2");
        defeat.Line("大世界污染");
        For($"{Fight},{Spot},{Pollution},{Dungeon}").Number("polluteReduce", "污染减少值", "0");
    }

    private void RegRam()
    {
        var ram = For(Fight);
        ram.Line("撞角相关配置");
        ram.Flag("isStrike", "是否可以使用撞角 ", "false");
        Inside(Fight).Flag("isShowTips", "代表该事件展示提示头像及路上遇敌文本 ", "false");
        ram.Whole("hp", "路障血量", "500");
        var words = Inside(Fight);
        words.Number("weaponDistance", "列车距野怪距离", "100");
        words.Word("headIcon", "提示角色头像");
        words.Reference("textWinId", "可撞击提示文本id", "TextFactory");
        words.Reference("textAddWinId", "使用加速提示文本id", "TextFactory");
        words.Reference("textLossId", "撞击失败文本id", "TextFactory");
        words.Reference("textNoId", "遇未安装撞角的提示文本id", "TextFactory");
        words.Reference("textPaperId", "撞完后列车状态报告id", "TextFactory");
        words.Reference("textPaperWinId", "完美撞击，撞完后列车状态报告id", "TextFactory");
    }

    private void RegClicks()
    {
        var boxes = Inside(Box);
        boxes.Flag("isShowUI", "是否显示UI ", "true");
        boxes.Number("disShowUI", "触发显示的距离", "400");
        boxes.Number("hOffsetMin", "左右偏移最小值", "10");
        boxes.Number("hOffsetMax", "左右偏移最大值", "20");
        boxes.Number("vOffsetMin", "前后偏移最小值", "10");
        boxes.Number("vOffsetMax", "前后偏移最大值", "20");
        Inside($"{Box},{Spot},{Pollution},{Dungeon}").Whole("getBoxDis", "点击范围", "250");
        var bounds = Inside($"{Spot},{Pollution},{Dungeon},{Box}");
        foreach (var (part, label) in new[] { ("Size", "尺寸"), ("Center", "中心") })
            foreach (var axis in "XYZ")
                bounds.Number($"bounds{part}{axis}", $"边框{label}{char.ToLowerInvariant(axis)}值", "1");
        Inside($"{Spot},{Pollution}").Flag("isClickUI", "是否有点击UI", "true");
        For($"{Spot},{Pollution},{Dungeon}").Flag("isClear", "完成是否删除", "true");
    }

    private void RegLevels()
    {
        var dungeon = For(Dungeon);
        dungeon.List<LevelListFVO>("levelList", "关卡配置列表", "count#id");
        dungeon.Whole("count", "解锁次数", "0");
        dungeon.Reference("id", "关卡id", "LevelFactory");
        dungeon.Word("modePath", "事件显示模型");
        dungeon.End();
        dungeon.Whole("countMax", "最大挑战次数", "3");
        dungeon.Whole("totalBirth", "最多生成个数", "3");
        var fight = For(Fight);
        fight.Line("花钱买路配置(人型有效)");
        fight.Number("buyRatio", "买路金币系数|人型生物有效", "2");
        fight.Line("诱饵配置(树形有效)");
        fight.Number("decoyRatio", "诱饵系数|树形生物有效", "3");
    }

    private void RegPins()
    {
        var pin = For(Pin);
        pin.Whole("needleDistance", "停车距离", "0");
        Inside(Pin).Translated("needleName", "插针名");
        pin.Flag("opposite", "线路朝向是否反向", "false");
        pin.Reference("triggerOrder", "插针触发|点击插针时调用", "MapSessionFactory#MapEventFactory#LogicFactory");
        pin.Word("triggerArgs", "插针触发参数|将作为参数传递给插帧事件");
        MapNeedleFactory.RegConditions(pin, "ItemFactory#SourceMaterialFactory#EquipmentFactory");
        pin.Whole("lvCondition", "等级条件", "0");
        pin.Flag("justOnce", "单次插针", "false");
    }
}
