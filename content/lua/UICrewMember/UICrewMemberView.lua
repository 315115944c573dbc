local CrewMember = {
    self = nil,
    Room = {
        self = nil,
        Wall = nil,
        Shade = nil,
        Halo = nil,
        Vignette = nil,
    },
    Shadow = nil,
    Skel_Figure = nil,
    Btn_Figure = nil,
    Group_Page = {
        self = nil,
        Txt_Name = nil,
        Txt_Role = nil,
        StaticGrid_Stars = {
            self = nil,
        },
        Txt_About = nil,
        Group_Health = {
            self = nil,
            Icon = nil,
            Txt_Name = nil,
            Txt_Num = nil,
        },
        Group_Attack = {
            self = nil,
            Icon = nil,
            Txt_Name = nil,
            Txt_Num = nil,
        },
        Group_Defence = {
            self = nil,
            Icon = nil,
            Txt_Name = nil,
            Txt_Num = nil,
        },
        Group_Habit = {
            self = nil,
            Img_Pin = nil,
            Txt_Name = nil,
            Txt_Words = nil,
        },
        Group_Tabs = {
            self = nil,
            Btn_Cards = {
                self = nil,
                Hover = nil,
                Img_Chosen = nil,
                Txt_Label = nil,
            },
            Btn_Growth = {
                self = nil,
                Hover = nil,
                Img_Chosen = nil,
                Txt_Label = nil,
                Group_New = {
                    self = nil,
                    Txt_Num = nil,
                },
            },
            Btn_Gear = {
                self = nil,
                Hover = nil,
                Img_Chosen = nil,
                Txt_Label = nil,
            },
        },
        TabLine = nil,
        StaticGrid_Cards = {
            self = nil,
        },
        Group_Growth = {
            self = nil,
            Txt_Level = nil,
            Bar = nil,
            Img_Level = nil,
            Group_Step = {
                self = nil,
                Img_Icon = nil,
                Txt_Name = nil,
                Txt_Words = nil,
                StaticGrid_Costs = {
                    self = nil,
                },
                Btn_Up = {
                    self = nil,
                    Hover = nil,
                    Txt_Label = nil,
                },
            },
            Txt_Talents = nil,
            StaticGrid_Talents = {
                self = nil,
            },
            StaticGrid_Books = {
                self = nil,
            },
        },
        Group_Gear = {
            self = nil,
            StaticGrid_Places = {
                self = nil,
            },
            Txt_Empty = nil,
            ScrollGrid_Pieces = {
                self = nil,
            },
        },
    },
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
}
return CrewMember
