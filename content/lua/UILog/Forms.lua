-- What each kind of page shows. A form has its template and show(view, page, leaf), and where it needs them: rest, once its
-- page lies open; update, each step from then on; click, with the number of the button; leave, when the page is turned.
local Forms = {}

local function Write(words, page, name, text)
  words.Txt_Kind:SetText(Log.Heading(page))
  words.Txt_Name:SetText(name)
  words.Txt_Words:SetText(text)
end

-- Neighbours must not share a mask, and there are never more than three leaves.
local function ShowLand(view, page, leaf, light, sight)
  local pictures, mask = view.Group_Pictures, view.SoftMask_Paper
  for part, layer in pairs { Far = "far", Middle = "middle", Near = "near" } do
    pictures["Img_" .. part]:SetSprite("scene/" .. page.land .. "_" .. light .. "_" .. layer)
  end
  pictures.Img_Sight:SetActive(sight ~= nil)
  if sight then
    pictures.Img_Sight:SetSprite(sight)
    pictures.Img_Sight:SetNativeSize()
  end
  mask.materialPath = "UI/Log/Paper" .. leaf % 3 + 1
  mask:LoadDefaultRes()
  mask:MaskAllManaged()
end

-- How high people stand on their page
local ground = 130

-- A person or foe who stands there and breathes, and answers a tap
local function Person(light, answer)
  return {
    template = "Person",
    show = function(view, page, leaf)
      ShowLand(view.Group_Land, page, leaf, light)
      view.Img_Face:SetSprite(page.picture)
      view.Img_Face:SetNativeSize()
      view.SkelAnimation_Figure.Owner.LocalScale = CS.Engine.Vector3(page.scale, page.scale, 1)
      view.SkelAnimation_Figure:SetAnchoredPositionY(ground + page.rise)
      view.SkelAnimation_Figure:SetData(page.figure, "stand", true)
      Write(view.Group_Words, page, GetCA(page.subjectId).name, page.words .. (page.trick ~= "" and "\n" .. page.trick or ""))
    end,
    click = function(view)
      local figure = view.SkelAnimation_Figure
      figure:SetClickAction(answer, function() figure:SetAction("stand", true, true) end)
    end,
  }
end

local Sight = {
  template = "Sight",
  show = function(view, page, leaf)
    local sight = GetCA(page.subjectId)
    ShowLand(view.Group_Land, page, leaf, "lit", page.picture)
    Write(view.Group_Words, page, sight.title, sight.text)
  end,
}

local Unknown = {
  template = "Unknown",
  show = function(view, page)
    Write(view.Group_Words, page, Text("Log/Unknown"), page.mod == "唱片" and GetCA(page.subjectId).condition or page.hint)
  end,
}

local kinds = {
  ["乘员"] = Person("lit", "wave"),
  ["敌人"] = Person("hush", "attack"),
  ["风景"] = Sight,
  ["唱片"] = require "UILog/Gramophone",
  ["影片"] = require "UILog/Projector",
}

local Signature = require "UILog/Signature"

function Forms.Of(page)
  if not page.mod then return Signature end
  return Log.IsFound(page) and kinds[page.mod] or Unknown
end

return Forms
