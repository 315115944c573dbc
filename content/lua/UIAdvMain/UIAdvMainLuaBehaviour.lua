local Behaviour = {}

-- The number of frames between two steps, and how many the player has walked
local stride, walked = 19.8, -1

function Behaviour.deserialize() Manager("AdvManager"):RefreshMapMine(9) end

function Behaviour.update()
  if CS.OEF.Instance.isSysPause then return end
  local player = CS.Adv.GameManager.Inst.c_player
  walked = player and player.curMode.isMoving and walked + 1 or -1
  if walked >= 0 and walked % stride < 1 then PlaySound "steps_gravel" end
end

return { Behaviour, nil, {} }
