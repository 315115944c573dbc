namespace Game.Tests.ui;

public class BagTests : StartedGameTest
{
    [Fact]
    public void The_last_things_are_there_when_an_upright_window_is_turned()
    {
        Screen.WindowIs(1080, 1920);
        var count = (long)Lua("""
            PlayerData.Enter('')
            local count = 0
            for _, kind in ipairs { 'ItemFactory', 'SourceMaterialFactory', 'EquipmentFactory' } do
              for _, thing in ipairs(Records(kind)) do
                PlayerData.Give(thing.id, 1)
                count = count + 1
              end
            end
            Panels():Open('UI/Bag/Bag')
            return count
            """)!;
        GameLoop.RunFor(0.5f);
        Screen.WindowIs(1920, 1080);
        GameLoop.RunFor(0.1f);
        var list = Panels.GetPanel("UI/Bag/Bag")!.Owner.Find("Group_Window/ScrollGrid_Items")!;
        list.Get<ScrollView>()!.Position = default;
        GameLoop.RunFor(0.1f);
        Assert.NotNull(list.Get<Plume.GridController>()!.GetChildByIndex((int)count - 1));
    }

    [Fact]
    public void Parcels_can_be_opened_one_after_the_other()
    {
        Lua("PlayerData.Enter('') parcel = FindRecord('ItemFactory', '没写地址的包裹') PlayerData.Give(parcel, 3) Panels():Open('UI/Bag/Bag')");
        GameLoop.RunFor(0.5);
        var detail = Panels.GetPanel("UI/Bag/Bag")!.Owner.Find("Group_Window/Group_Detail")!;
        for (var index = 1; detail.Find("Txt_Name")!.Get<Label>()!.Text != (string)Lua("return GetCA(parcel).name")!; index++)
            Lua($"require('UIBag/UIBagLuaBehaviour')[3].Bag_Group_Window_ScrollGrid_Items_Item_Btn_Look_Click(nil, '{index}')");
        for (var left = 2; left >= 0; left--)
        {
            Hand.Click(detail.Find("Btn_Use")!);
            Assert.Equal(left, Convert.ToInt32(Lua("return PlayerData.Num(parcel)")));
        }
        Assert.False(detail.Find("Btn_Use")!.Active);
        AssertNothingFailed();
    }

    [Fact]
    public void It_opens_with_things_of_all_kinds_again()
    {
        Lua("PlayerData.Enter('') Panels():Open('UI/Bag/Bag')");
        GameLoop.RunFor(0.5);
        var tabs = Panels.GetPanel("UI/Bag/Bag")!.Owner.Find("Group_Window/Group_Tabs")!;
        Hand.Click(tabs.Find("Btn_Gear")!);
        Assert.False(tabs.Find("Btn_All/Img_Chosen")!.Active);
        Lua("Panels():GoHome()");
        GameLoop.RunFor(0.5);
        Panels.Open("UI/Bag/Bag");
        Assert.True(tabs.Find("Btn_All/Img_Chosen")!.Active);
    }
}
