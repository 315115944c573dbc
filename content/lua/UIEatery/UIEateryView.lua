local Eatery = {
    self = nil,
    Vignette = nil,
    Group_Header = {
        self = nil,
        Btn_Back = {
            self = nil,
            Hover = nil,
            Icon = nil,
        },
        Plate = nil,
        Txt_Title = nil,
        Txt_Line = nil,
    },
    Group_Oil = {
        self = nil,
        Img_Icon = nil,
        Txt_Num = nil,
        Btn_Add = {
            self = nil,
            Glow = nil,
            Sign = nil,
        },
    },
    Group_Menu = {
        self = nil,
        Btn_Dish1 = {
            self = nil,
            Hover = nil,
            Img_Dish = nil,
            Txt_Name = nil,
            Img_Money = nil,
            Txt_Price = nil,
        },
        Btn_Dish2 = {
            self = nil,
            Hover = nil,
            Img_Dish = nil,
            Txt_Name = nil,
            Img_Money = nil,
            Txt_Price = nil,
        },
        Btn_Dish3 = {
            self = nil,
            Hover = nil,
            Img_Dish = nil,
            Txt_Name = nil,
            Img_Money = nil,
            Txt_Price = nil,
        },
    },
    Img_Veil = nil,
}
return Eatery
