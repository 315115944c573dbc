local Home = {
    self = nil,
    Vignette = nil,
    Group_Bar = {
        self = nil,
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
        Group_Train = {
            self = nil,
            Btn_Coach4 = {
                self = nil,
                Glow = nil,
                Img_Coach = nil,
                Img_Icon = nil,
            },
            Btn_Coach3 = {
                self = nil,
                Glow = nil,
                Img_Coach = nil,
                Img_Icon = nil,
            },
            Btn_Coach2 = {
                self = nil,
                Glow = nil,
                Img_Coach = nil,
                Img_Icon = nil,
            },
            Btn_Coach1 = {
                self = nil,
                Glow = nil,
                Img_Coach = nil,
                Img_Icon = nil,
            },
            Engine = nil,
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
        Group_Glims = {
            self = nil,
            Img_Icon = nil,
            Txt_Num = nil,
            Btn_Add = {
                self = nil,
                Glow = nil,
                Sign = nil,
            },
        },
    },
    Txt_Sign = nil,
    Group_Look = {
        self = nil,
        Btn_Left = nil,
        Btn_Right = nil,
        Btn_Arrange = {
            self = nil,
            Hover = nil,
            Txt_Label = nil,
            Icon = nil,
        },
        Btn_Furniture = {
            self = nil,
            Hover = nil,
            Txt_Label = nil,
            Icon = nil,
        },
        Btn_Invite = {
            self = nil,
            Hover = nil,
            Txt_Label = nil,
            Icon = nil,
        },
        Btn_Look = {
            self = nil,
            Hover = nil,
            Txt_Label = nil,
            Icon = nil,
        },
    },
    Group_Words = {
        self = nil,
        Back = nil,
        Txt_Name = nil,
        Txt_Words = nil,
        Btn_Closer = {
            self = nil,
            Hover = nil,
            Icon = nil,
        },
    },
    Group_Closer = {
        self = nil,
        Group_Paper = {
            self = nil,
            Txt_Name = nil,
            Txt_Comfort = nil,
            Txt_Words = nil,
            Group_Fish = {
                self = nil,
                Txt_Line = nil,
                Btn_Fish1 = {
                    self = nil,
                    Glow = nil,
                    Img_Icon = nil,
                    Img_Money = nil,
                    Txt_Price = nil,
                },
                Btn_Fish2 = {
                    self = nil,
                    Glow = nil,
                    Img_Icon = nil,
                    Img_Money = nil,
                    Txt_Price = nil,
                },
            },
            Btn_Back = {
                self = nil,
                Hover = nil,
                Txt_Label = nil,
            },
        },
    },
    Group_Arrange = {
        self = nil,
        Tray = nil,
        Btn_Shelf = {
            self = nil,
            Icon = nil,
            Txt_Label = nil,
            Img_Chosen = nil,
        },
        Btn_Sale = {
            self = nil,
            Icon = nil,
            Txt_Label = nil,
            Img_Chosen = nil,
        },
        Btn_Album = {
            self = nil,
            Icon = nil,
            Txt_Label = nil,
            Img_Chosen = nil,
        },
        Group_Shelf = {
            self = nil,
            ScrollGrid_Store = {
                self = nil,
            },
            Txt_Empty = nil,
            Btn_Done = {
                self = nil,
                Hover = nil,
                Txt_Label = nil,
            },
            Btn_Undo = {
                self = nil,
                Hover = nil,
                Txt_Label = nil,
            },
        },
        Group_Sale = {
            self = nil,
            ScrollGrid_Goods = {
                self = nil,
            },
            Txt_Name = nil,
            Txt_Comfort = nil,
            Txt_Words = nil,
            Btn_Buy = {
                self = nil,
                Hover = nil,
                Txt_Label = nil,
                Img_Money = nil,
                Txt_Price = nil,
            },
            Btn_Done = {
                self = nil,
                Hover = nil,
                Txt_Label = nil,
            },
        },
        Group_Album = {
            self = nil,
            ScrollGrid_Pages = {
                self = nil,
            },
            Btn_Keep = {
                self = nil,
                Hover = nil,
                Txt_Label = nil,
            },
            Btn_Done = {
                self = nil,
                Hover = nil,
                Txt_Label = nil,
            },
        },
        Group_Piece = {
            self = nil,
            Btn_Turn = {
                self = nil,
                Hover = nil,
                Icon = nil,
            },
            Btn_Store = {
                self = nil,
                Hover = nil,
                Icon = nil,
            },
        },
    },
}
return Home
